namespace Tovana.Modules.Maps;

/// <summary>Wide country: straight ways lead from place to place, and things lie strewn between them.</summary>
public sealed record OpenCountry : MapLook
{
    private const float Width = NumberMap.Width, Height = NumberMap.Height, Apart = NumberMap.Apart, RowsApart = NumberMap.RowsApart, StrewnSize = 128;

    public required Color Ground { get; init; }

    public required Color Way { get; init; }

    /// <summary>Whether the way is a road, or a line of dots where there is no road.</summary>
    public bool IsRoad { get; init; }

    /// <summary>Whether clouds drift over it.</summary>
    public bool HasWeather { get; init; } = true;

    /// <summary>The names of the pictures that lie between the ways.</summary>
    public required string[] Strewn { get; init; }

    /// <summary>What stands at the places, in turn.</summary>
    public required IReadOnlyList<Picture> Places { get; init; }

    /// <summary>Who travels there beside the child, and the key of how they sound.</summary>
    public required (IReadOnlyList<SkeletonData> Who, string SoundKey) Travellers { get; init; }

    internal override Vector2 Plate => new(0, -72);

    internal override Vector2 Stop => new(142, -136);

    internal override Vector2 Prize => new(-116, -58);

    internal override Picture Missing => s_cloud;

    internal override Picture Standing(int place) => Places[place % Places.Count];

    internal override Picture Land(MapNumbers numbers)
    {
        var strewn = Strewn.Select(Pictures.Get).ToArray();
        return Picture.Draw($"country of {numbers.Rows} rows on {Ground} with {Strewn[0]}", Width, Height, p => Paint(p, numbers, strewn));
    }

    internal override void Surround(NumberMap map)
    {
        Traffic.Add(map, Travellers.Who, Travellers.SoundKey);
        if (HasWeather)
            DriftingCloud.AddTo(map);
    }

    private void Paint(Painter p, MapNumbers numbers, Picture[] strewn)
    {
        p.Fill(Shape.Box(Rect.Around(default, new(Width, Height))), Ground);
        var corner = new Vector2((1 - numbers.Columns) * Apart, (numbers.Rows - 1) * RowsApart) / 2;
        // Roads lead on to other countries, where the others come from.
        var end = IsRoad ? Width / 2 : -corner.X;
        for (var row = 0; row < numbers.Rows; row++)
            Lay(p, new(-end, corner.Y - (row * RowsApart)), new(end, corner.Y - (row * RowsApart)));
        for (var column = 0; column < numbers.Columns; column++)
            Lay(p, corner + new Vector2(column * Apart, 0), new(corner.X + (column * Apart), -corner.Y));
        if (IsRoad)
            for (var place = 0; place < numbers.Rows * numbers.Columns; place++)
                Park(p, corner + new Vector2(place % numbers.Columns * Apart, -(place / numbers.Columns) * RowsApart));
        var (across, down) = ((int)(Width / Apart / 2) + 1, (int)(Height / RowsApart / 2) + 1);
        for (var row = -down; row <= down; row++)
            for (var column = -across; column <= across; column++)
            {
                // Between the ways, also outside of the map.
                var at = corner + new Vector2((column + (numbers.Columns / 2) - 0.5f) * Apart, -(row + (numbers.Rows / 2) - 0.5f) * RowsApart);
                var pick = Math.Abs((column * 7) + (row * 11));
                p.Draw(strewn[pick % strewn.Length], Rect.Around(at + (IsRoad ? new Vector2(70, -64) : new Vector2(56 + (pick % 3 * 8), -24)), new(StrewnSize * (0.8f + (pick % 4 * 0.1f)))));
            }
    }

    private static readonly Picture s_cloud = Picture.Draw("cloud on a map", 350, 252, static p => p.Draw(Things.Fog(), Rect.Around(default, Things.Fog().Size * 0.76f)));

    /// <summary>Where the child's car stops at a place: beside the road, but not in the grass.</summary>
    private void Park(Painter p, Vector2 place)
    {
        var stop = place + Stop;
        p.Stroke(Shape.Draw(o => o.Move(stop.X, place.Y).Line(stop.X, stop.Y)), Way, 46);
        p.Fill(Shape.Box(Rect.Around(stop - new Vector2(0, 14), new(176, 74)), 30), Way);
    }

    private void Lay(Painter p, Vector2 from, Vector2 to)
    {
        if (IsRoad)
        {
            p.Stroke(Shape.Draw(o => o.Move(from.X, from.Y).Line(to.X, to.Y)), Way, 46);
            return;
        }
        var dots = (int)(Vector2.Distance(from, to) / 44);
        for (var i = 0; i <= dots; i++)
            p.Fill(Shape.Circle(Vector2.Lerp(from, to, (float)i / dots), 7), Way);
    }
}
