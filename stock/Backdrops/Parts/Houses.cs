namespace Tovana.Stock;

/// <summary>Buildings and their parts, as seen from the street.</summary>
internal static class Houses
{
    /// <summary>A window in a house: by day it mirrors the sky, at night somebody is at home.</summary>
    public static void HouseWindow(this Scenery s, float x, float y, float width, float height, Color frame, float radius = 12)
    {
        var glass = Shape.Box(new(x + 8, y + 8, width - 16, height - 16), radius * 0.6f);
        s.Box(x, y, width, height, radius, frame);
        if (s.Light.IsDark)
            s.Glow(glass, Palette.Lamplight);
        else
            s.Within(glass, s =>
            {
                s.Fill(glass, Color.Rgb(0x8CCBEB), Color.Rgb(0xBCE3F5));
                s.Fill(Shape.Polygon(new(x + (width * 0.5f), y + height), new(x + (width * 0.8f), y + height), new(x + (width * 0.4f), y), new(x + (width * 0.1f), y)), Palette.White.WithAlpha(0.3f));
            });
        s.Box(x + (width / 2) - 3, y + 4, 6, height - 8, 0, frame);
        s.Box(x + 4, y + (height * 0.52f), width - 8, 6, 0, frame);
        s.Box(x - 8, y - 8, width + 16, 14, 7, frame.Darker(0.08f));
    }

    public static void Door(this Scenery s, float x, float y, float width, float height, Color color)
    {
        s.Box(x - (width / 2) - 9, y, width + 18, height + 9, width * 0.3f, Palette.Cream);
        var door = Shape.Box(new(x - (width / 2), y, width, height), width * 0.26f);
        s.Fill(door, color);
        s.Box(x - (width * 0.3f), y + (height * 0.12f), width * 0.6f, height * 0.3f, 8, color.Darker(0.12f));
        var pane = Shape.Circle(new(x, y + (height * 0.7f)), width * 0.22f);
        s.Pane(pane, Color.Rgb(0xBCE3F5));
        s.Circle(x + (width * 0.34f), y + (height * 0.46f), 5, Palette.Sun);
        s.Box(x - (width / 2) - 20, y - 6, width + 40, 14, 6, Palette.Stone);
    }

    /// <summary>A roof with rows of tiles; its eaves reach beyond the wall.</summary>
    public static void Gable(this Scenery s, float x, float y, float width, float height, Color color)
    {
        var half = width / 2;
        var roof = Shape.Rounded(22, new(x - half, y), new(x - (half * 0.1f), y + height), new(x + (half * 0.1f), y + height), new(x + half, y));
        s.Fill(roof, color);
        s.Within(roof, s =>
        {
            s.Line(color.Darker(0.07f), 5, Shape.Draw(o =>
            {
                for (var row = 1; row * 32 < height; row++)
                    for (var left = x - half - (row % 2 * 22); left < x + half; left += 44)
                        o.Move(left, y + (row * 32)).Curve(left + 22, y + (row * 32) - 30, left + 44, y + (row * 32));
            }));
            s.Fill(Shape.Polygon(new(x + (half * 0.1f), y + height), new(x + half, y), new(x + half + 20, y), new(x + half, y + height)), Palette.White.WithAlpha(0.1f));
            s.SnowOn(x, y + (height * 0.45f), width, height);
        });
        s.Box(x - half - 4, y - 8, width + 8, 20, 10, s.Light.IsWinter ? Palette.White : color.Darker(0.14f));
    }

    /// <summary>A small house 300 wide of one of three kinds.</summary>
    public static void House(this Scenery s, float x, float y, Color wall, Color roof, float size = 1, int kind = 0) => s.At(x, y, size, s =>
    {
        var height = kind % 3 == 1 ? 320f : 210;
        s.Shadow(-10, 0, 360);
        if (kind % 3 != 2)
        {
            s.Box(62, height + 40, 44, 130, 6, Palette.Clay.Darker(0.1f));
            s.Box(56, height + 158, 56, 18, 6, Palette.Clay);
        }
        var front = Shape.Box(new(-140, 0, 280, height + 20), 12);
        s.Fill(front, wall);
        s.Within(front, s =>
        {
            s.Box(-140, 0, 26, height + 20, 0, wall.Darker(0.06f));
            s.Box(-140, 0, 280, 24, 0, wall.Darker(0.1f));
            s.Box(-140, height - 30, 280, 50, 0, wall.Darker(0.08f));
        });
        s.Gable(0, height, 344, kind % 3 == 2 ? 190 : 150, roof);
        if (kind % 3 == 2)
            s.HouseWindow(-32, height + 42, 64, 64, Palette.Cream, 32);
        var door = kind % 3 == 0 ? -70f : 0;
        s.Door(door, 4, 68, 120, roof.Darker(0.12f));
        if (kind % 3 == 0)
            s.FlowerWindow(16, 76, 92, 84);
        else
        {
            s.HouseWindow(-118, 70, 60, 76, Palette.Cream);
            s.HouseWindow(58, 70, 60, 76, Palette.Cream);
        }
        if (kind % 3 == 1)
        {
            s.FlowerWindow(-112, 202, 84, 80);
            s.FlowerWindow(28, 202, 84, 80);
        }
    });

    public static void FlowerWindow(this Scenery s, float x, float y, float width, float height)
    {
        s.HouseWindow(x, y, width, height, Palette.Cream);
        if (!s.Light.IsWinter)
            for (var i = 0; i * 17 < width - 10; i++)
            {
                s.Circle(x + 10 + (i * 17), y + 4, 11, Palette.Leaf);
                s.Circle(x + 10 + (i * 17), y + 9 + (i % 2 * 4), 6, i % 2 == 0 ? Palette.Coral : Palette.Sun);
            }
        s.Box(x - 6, y - 16, width + 12, 18, 6, Palette.Oak);
    }

    /// <summary>A house so near that its wall fills the picture's middle.</summary>
    public static void LargeHouse(this Scenery s, Color wall, Color roof)
    {
        s.Shadow(0, -344, 1300, 0.14f);
        var front = Shape.Box(new(-560, -350, 1120, 610), 20);
        s.Fill(front, wall.Darker(0.03f), wall);
        s.Within(front, s =>
        {
            s.Box(-560, -350, 36, 610, 0, wall.Darker(0.06f));
            s.Box(-560, 212, 1120, 140, 0, wall.Darker(0.08f));
            s.Box(-560, -350, 1120, 46, 0, wall.Darker(0.1f));
            for (var row = 0; row < 4; row++)
                for (var i = 0; i < 4; i++)
                    s.Box(-480 + (i * 280) + (row % 2 * 110), -230 + (row * 124), 88, 13, 6, wall.Darker(0.05f));
        });
        s.Box(330, 330, 96, 150, 8, Palette.Clay.Darker(0.1f));
        s.Box(320, 464, 116, 26, 8, Palette.Clay);
        s.Gable(0, 246, 1330, 280, roof);
    }

    /// <summary>A fence of pointed boards, of round ones, or of rails between posts.</summary>
    public static void Fence(this Scenery s, float y, Color color, float from = -1200, float to = 1200)
    {
        var kind = s.Light.Character.Colors % 3;
        color = kind switch { 0 => color, 1 => Palette.Butter, _ => Palette.Wood.Lighter(0.15f) };
        foreach (var rail in new[] { 24, 62 })
            s.Box(from, y + rail, to - from, 13, 0, color.Darker(0.1f));
        if (kind == 2)
        {
            for (var x = (MathF.Ceiling(from / 200) * 200) + 88; x < to; x += 200)
                s.Box(x, y, 24, 98, 9, color.Darker(0.04f));
            return;
        }
        for (var x = (MathF.Ceiling(from / 60) * 60) + 12; x < to; x += 60)
            s.Fill(kind == 1 ? Shape.Box(new(x, y, 36, 98), 18) : Shape.Rounded(10, new(x, y), new(x, y + 84), new(x + 18, y + 104), new(x + 36, y + 84), new(x + 36, y)), color);
    }

    /// <summary>Bars at the edge of a roof, as high as somebody's chest.</summary>
    public static void Railing(this Scenery s, float y)
    {
        const float Height = 150;
        for (var x = -1180; x < 1200; x += 40)
            s.Box(x, y, 6, Height, 0, Palette.Slate.Lighter(0.2f));
        for (var x = -1184; x < 1200; x += 200)
            s.Box(x, y, 14, Height + 6, 5, Palette.Slate);
        s.Box(-1200, y + Height - 8, 2400, 16, 0, Palette.Slate);
        s.Box(-1200, y + 18, 2400, 8, 0, Palette.Slate);
    }

    /// <summary>A house of two floors with a row of large windows in each.</summary>
    public static void Flats(this Scenery s, Color wall, int windows)
    {
        s.Shadow(0, -356, 1600);
        var front = Shape.Box(new(-740, -360, 1480, 860), 16);
        s.Fill(front, wall.Lighter(0.1f), wall);
        s.Within(front, s =>
        {
            s.Box(-740, -360, 40, 860, 0, wall.Darker(0.06f));
            s.Box(-740, -360, 1480, 110, 0, Palette.Clay);
        });
        s.Box(-770, 480, 1540, 40, 14, Palette.Brick);
        foreach (var floor in new[] { -160f, 140 })
        {
            s.Box(-740, floor - 64, 1480, 16, 0, wall.Darker(0.1f));
            for (var i = 0; i < windows; i++)
            {
                var x = -600 + ((i + 0.5f) * 1200 / windows);
                s.Box(x - 100, floor - 8, 200, 226, 18, Palette.White);
                var room = Shape.Box(new(x - 88, floor + 6, 176, 200), 8);
                if (s.Light.IsDark)
                    s.Glow(room, Palette.Lamplight);
                else
                    s.Fill(room, Color.Rgb(0x6FA9CC), Color.Rgb(0x9CCBE4));
                foreach (var side in new[] { -1, 1 })
                    s.Box(x + (side * 122) - 20, floor, 40, 210, 9, Palette.Teal);
                s.Box(x - 112, floor - 12, 224, 20, 8, Palette.Cream);
            }
        }
    }
}
