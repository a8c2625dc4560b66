namespace Tovana.Contents.Coding.C1264;

/// <summary>The hall with its three floors, and parcels.</summary>
internal static class DepotPictures
{
    public const float ParcelHeight = 76;

    public static Color Of(C1264ObjectType color) => color switch { C1264ObjectType.Red => Colors.Red, C1264ObjectType.Yellow => Colors.Yellow, _ => Colors.Blue };

    public static Picture Parcel(C1264ObjectType color) => Picture.Draw($"{color} parcel", 92, ParcelHeight, p =>
    {
        var paint = Of(color);
        p.Solid(Craft.Box(0, 0, 90, ParcelHeight, 10), paint, 9);
        p.Fill(Craft.Box(0, 0, 18, ParcelHeight), paint.Lighter(0.45f));
        p.Fill(Craft.Box(-24, -14, 30, 22, 4), Color.White);
        p.Fill(Craft.Box(-24, -11, 20, 3), Colors.Ink.WithAlpha(0.5f));
        p.Fill(Craft.Box(-26, -18, 16, 3), Colors.Ink.WithAlpha(0.5f));
    });

    /// <summary>How it looks on a block: large enough to tell its colour at once.</summary>
    public static Picture Sign(C1264ObjectType color) => Picture.Draw($"{color} parcel sign", 110, 110, p => p.Draw(Parcel(color), Rect.Around(default, new(104, 88))));

    /// <summary>A parcel on a belt: the next one, please.</summary>
    public static Picture Next { get; } = Picture.Draw("next parcel", 200, 200, static p =>
    {
        p.Solid(Craft.Box(0, -58, 190, 52, 26), Color.Rgb(0x4B4F66), 8);
        foreach (var x in new[] { -62, 0, 62 })
            p.Fill(Shape.Circle(new(x, -58), 17), Colors.Steel);
        p.Solid(Craft.Box(-18, 22, 112, 100, 12), Color.Rgb(0xD9A066), 10);
        p.Fill(Craft.Box(-18, 22, 22, 100), Color.Rgb(0xF2D3A2));
        p.Draw(Things.Button(Symbol.Right, Colors.Green), Rect.Around(new(60, 52), new(70)));
    });

    /// <summary>On which the robot stands.</summary>
    public static Picture Plate { get; } = Picture.Draw("lift plate", 150, 26, static p => p.Solid(Craft.Box(0, 0, 148, 24, 8), Colors.Orange, 7));

    /// <summary>Behind its windows one sees how late it is.</summary>
    /// <param name="hasTrucks">Else it is the part where more parcels wait.</param>
    public static Picture Hall(Daytime time, bool hasTrucks = true) => Picture.Draw($"depot {time}{(hasTrucks ? "" : " store")}", Backdrop.Width, Backdrop.Height, p =>
    {
        var (wall, sky) = time switch
        {
            Daytime.Evening => (Color.Rgb(0xF3D9C4), Color.Rgb(0xFFB27D)),
            Daytime.Night => (Color.Rgb(0xB9BEDD), Color.Rgb(0x2D3566)),
            _ => (Color.Rgb(0xE4EEF3), Color.Rgb(0x9ED9F7)),
        };
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), wall);
        for (var x = -1125; x <= 1125; x += 250)
        {
            p.Fill(Craft.Box(x + 125, 100, 14, 900), wall.Darker(0.06f));
            p.Fill(Craft.Box(x, 330, 176, 150, 14), Color.White);
            p.Fill(Craft.Box(x, 330, 152, 126, 8), sky);
            p.Fill(Craft.Box(x, 330, 8, 126), Color.White);
        }
        if (hasTrucks)
        {
            Shelves(p, wall);
            Floors(p);
        }
        else
            p.At(1240, 0, p => Shelves(p, wall));
        p.Fill(Craft.Box(0, Depot.Below - 200, Backdrop.Width, 400), Color.Rgb(0xA7AFC2));
        p.Fill(Craft.Box(0, Depot.Below - 6, Backdrop.Width, 12), Color.Rgb(0xC3CAD9));
        for (var x = -1180; x < 1200; x += 80)
            p.Fill(Shape.Polygon([new(x, Depot.Below - 44), new(x + 40, Depot.Below - 44), new(x + 24, Depot.Below - 64), new(x - 16, Depot.Below - 64)]), Colors.Yellow);
    });

    /// <summary>The shaft of the lift, and a floor for each truck.</summary>
    private static void Floors(Painter p)
    {
        foreach (var x in new[] { -62, 62 })
            p.Solid(Craft.Box(Depot.LiftX + x, 100, 16, 640, 6), Color.Rgb(0x8C95AB), 0);
        foreach (var y in new[] { Depot.Above, Depot.Ahead })
        {
            p.Solid(Craft.Box(660, y - 14, 1080, 28, 10), Color.Rgb(0x7F89A3), 9);
            for (var x = 148; x < 430; x += 34)
                p.Fill(Shape.Circle(new(x, y - 8), 7), Colors.Steel.Lighter(0.4f));
            foreach (var x in new[] { 440, 800 })
                p.Fill(Craft.Box(x, y - 114, 16, 172), Color.Rgb(0x8C95AB));
        }
    }

    /// <summary>Parcels that wait for another day.</summary>
    private static void Shelves(Painter p, Color wall)
    {
        Color[] colors = [Color.Rgb(0xD9A066), Color.Rgb(0xC98F5B), Color.Rgb(0xE6BE8A)];
        foreach (var (row, y) in new[] { 190f, -160 }.Index())
        {
            p.Solid(Craft.Box(-620, y - 8, 1080, 16, 6), wall.Darker(0.25f), 5);
            for (var i = 0; i < 12; i++)
                if ((i + row) % 4 != 3)
                {
                    var (width, height) = (54 + (i * 7 % 22), 40 + (i * 11 % 26));
                    var box = Craft.Box(-1110 + (i * 90), y + (height / 2f), width, height, 6);
                    p.Solid(box, Color.Lerp(colors[i % 3], wall, 0.35f), 6);
                }
        }
    }
}
