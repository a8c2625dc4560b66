using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A thermometer that rises and falls, blue where it is cold and red where it is hot. Its number stands on a plate above it.</summary>
public sealed class Thermometer : Component
{
    private const float PlateHeight = 104, BulbY = Things.ThermometerZero - 38;

    private static readonly Color s_cold = Color.Rgb(0x3E9BE9), s_mild = Color.Rgb(0xF7A928), s_hot = Color.Rgb(0xE8402F);

    private SpriteRenderer _column = null!, _bulb = null!;
    private TextRenderer _number = null!;
    private float _from, _to;

    /// <summary>What it shows. The number is whole.</summary>
    public float Degrees
    {
        get;
        set
        {
            field = value;
            var share = Math.Clamp((value - _from) / (_to - _from), 0, 1);
            var length = (share * Things.ThermometerReach) - BulbY + Things.ThermometerZero;
            _column.Size = new(Things.ThermometerTube, length);
            _column.Node.LocalPosition = new(0, BulbY + (length / 2), 0);
            _column.Color = _bulb.Color = share < 0.5f ? Color.Lerp(s_cold, s_mild, share * 2) : Color.Lerp(s_mild, s_hot, (share * 2) - 1);
            _number.Text = $"{(int)MathF.Round(value)}°";
        }
    }

    /// <summary>Whether one sees its number: a plate without power shows nothing.</summary>
    public bool ShowsNumber { set => _number.Enabled = value; }

    internal static Thermometer Add(Node parent, Vector2 at, float from, float to, float height, int order)
    {
        var node = new Node("thermometer", parent) { LocalPosition = new(at, 0), LocalScale = new(height / Things.ThermometerHeight) };
        return node.Add<Thermometer>(own =>
        {
            (own._from, own._to) = (from, to);
            node.Picture(Things.ThermometerBoard((int)MathF.Round((to - from) / 5)), default, order: order);
            own._column = node.Picture(Things.ThermometerColumn(), default, order: order + 1);
            own._bulb = node.Picture(Things.ThermometerBulb(), new(0, BulbY), order: order + 1);
            var plate = new Vector2(0, (Things.ThermometerHeight + PlateHeight) / 2);
            node.Picture(s_plate, plate, order: order);
            own._number = node.Words("", plate + new Vector2(4, 2), 66, Colors.Ink, order + 1);
            own.Degrees = from;
        });
    }

    /// <summary>Rises or falls to so many degrees, at an even speed.</summary>
    public Task GoTo(float degrees, float seconds) =>
        Tween.Value(() => Degrees, value => Degrees = value, degrees, seconds).On(Node).Ease(Ease.Linear).Finished(Lifetime.Token);

    private static readonly Picture s_plate = Picture.Draw("plate of a thermometer", 156, PlateHeight, static p =>
    {
        p.Solid(Craft.Box(0, 0, 150, PlateHeight - 8, 34), Colors.Wood, 10);
        p.Fill(Craft.Box(0, 4, 126, PlateHeight - 38, 22), Color.Rgb(0xFFFDF8));
    });
}
