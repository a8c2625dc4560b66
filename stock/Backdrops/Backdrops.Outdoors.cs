namespace Tovana.Stock;

/// <content>Places under the sky.</content>
public static partial class Backdrops
{
    public static Backdrop Meadow { get; } = new("meadow", -290,
    [
        static (p, light) =>
        {
            Scenery.Sky(p, light);
            Scenery.Cloud(p, light, -700, 360, 1.2f);
            Scenery.Cloud(p, light, 60, 420, 0.8f);
            Scenery.Cloud(p, light, 1000, 210, 0.9f);
        },
        static (p, light) =>
        {
            Scenery.Hills(p, light.Far, -60, 40, -40, 70, -20);
            Scenery.Tree(p, light, -1010, -70, 0.7f);
            Scenery.Tree(p, light, 960, -50, 0.8f);
            Scenery.Hills(p, light.Middle, -120, -170, -110, -180, -120);
        },
        static (p, light) =>
        {
            Scenery.Hills(p, light.Near, -250, -230, -260, -230, -250);
            Scenery.Bush(p, light, -860, -262, 0.9f);
            Scenery.Bush(p, light, 820, -262, 1.1f);
            Scenery.Flowers(p, -330, 26, 3);
        },
    ]);

    /// <summary>A street with small houses behind a pavement.</summary>
    public static Backdrop Street { get; } = new("street", -330,
    [
        static (p, light) =>
        {
            Scenery.Sky(p, light);
            Scenery.Cloud(p, light, -420, 420);
            Scenery.Cloud(p, light, 420, 350, 0.8f);
            Scenery.Hills(p, light.Far, -20, 50, -30, 40, -10);
        },
        static (p, light) =>
        {
            ReadOnlySpan<uint> walls = [0xFFE3B3, 0xFFC9B5, 0xCFEBD6, 0xD8DDFB, 0xFFE9C9, 0xFAD3E0], roofs = [0xE76F51, 0x4D96A9, 0xF2A65A, 0x7E6BC4, 0xD9574A, 0x5AA17F];
            for (var i = 0; i < 6; i++)
            {
                Scenery.House(p, light, -1030 + (i * 410), -236, Color.Rgb(walls[i]), Color.Rgb(roofs[i]), 1.05f);
                Scenery.Tree(p, light, -825 + (i * 410), -240, 0.62f);
            }
        },
        static (p, light) =>
        {
            p.Fill(Shape.Box(new(-1200, -290, 2400, 60)), light.Near);
            p.Fill(Shape.Box(new(-1200, -380, 2400, 96)), Color.Rgb(light.IsDark ? 0x8A8FA8u : 0xEFE3D3));
            p.Fill(Shape.Box(new(-1200, -540, 2400, 166)), Color.Rgb(light.IsDark ? 0x3B4058u : 0x8A8F9C));
            p.Fill(Shape.Box(new(-1200, -386, 2400, 14)), Color.Rgb(0xC9BBA8));
            for (var x = -1180; x < 1200; x += 220)
                p.Fill(Shape.Box(new(x, -466, 120, 14), 7), Color.White.WithAlpha(0.85f));
        },
    ]);

    /// <summary>Before the wall of a house, with room for a large window or door in its middle.</summary>
    public static Backdrop HouseFront { get; } = new("house front", -330,
    [
        static (p, light) =>
        {
            Scenery.Sky(p, light);
            Scenery.Cloud(p, light, -780, 380, 1.1f);
            Scenery.Cloud(p, light, 860, 160, 0.8f);
            Scenery.Hills(p, light.Far, -60, 20, -80, 30, -40);
            Scenery.Hills(p, light.Middle, -170, -120, -190, -130, -180);
            Scenery.Tree(p, light, -880, -240, 1.25f);
            Scenery.Tree(p, light, 900, -240, 1.1f);
        },
        static (p, light) =>
        {
            var wall = Shape.Box(new(-560, -350, 1120, 700), 26);
            p.Shadow(wall, Color.Black.WithAlpha(0.2f), 40, 0, -12);
            p.Fill(wall, light.IsDark ? Color.Rgb(0xA79FB8) : Color.Rgb(0xFFF0D3));
            for (var row = 0; row < 5; row++)
                for (var i = 0; i < 4; i++)
                    p.Fill(Shape.Box(new(-510 + (i * 280) + (row % 2 * 90), -270 + (row * 124), 96, 14), 7), Color.Rgb(0xF3DDB4, 0.7f));
            var roof = Shape.Draw(o => o.Move(-690, 300).Line(-30, 556).Curve(0, 566, 30, 556).Line(690, 300).Curve(716, 262, 664, 260).Line(-664, 260).Curve(-716, 262, -690, 300).Close());
            p.Fill(roof, light.IsDark ? Color.Rgb(0x8A4A55) : Color.Rgb(0xF0705C));
            p.Fill(Shape.Box(new(-664, 246, 1328, 22), 11), Color.Black.WithAlpha(0.07f));
        },
        static (p, light) =>
        {
            Scenery.Hills(p, light.Near, -330, -320, -336, -320, -330);
            Scenery.Bush(p, light, -640, -336);
            Scenery.Bush(p, light, 650, -336, 1.1f);
            Scenery.Flowers(p, -390, 18, 5);
        },
    ]);

    public static Backdrop FarmYard { get; } = new("farm yard", -300,
    [
        static (p, light) =>
        {
            Scenery.Sky(p, light);
            Scenery.Cloud(p, light, -200, 410, 1.1f);
            Scenery.Cloud(p, light, 480, 330, 0.7f);
            Scenery.Hills(p, light.Far, -30, 60, -10, 60, 0);
        },
        static (p, light) =>
        {
            Scenery.Hills(p, light.Middle, -160, -130, -170, -130, -160);
            Barn(p, light, -760, -190);
            Scenery.Tree(p, light, 980, -190, 1.05f);
            Scenery.Fence(p, -232, light.IsDark ? Color.Rgb(0x9AA0B8) : Color.Rgb(0xFFF6E6));
        },
        static (p, light) =>
        {
            Scenery.Hills(p, light.Near, -232, -226, -236, -228, -232);
            p.Fill(Shape.Ellipse(new(-700, -470, 1400, 210)), Color.Rgb(light.IsDark ? 0x6A6270u : 0xE8CC98).WithAlpha(0.75f));
        },
    ]);

    public static Backdrop Sea { get; } = new("sea", -330,
    [
        static (p, light) =>
        {
            Scenery.Sky(p, light);
            Scenery.Cloud(p, light, -640, 330, 1.1f);
            Scenery.Cloud(p, light, 240, 400, 0.8f);
            Waves(p, light.IsDark ? Color.Rgb(0x2D4F86) : Color.Rgb(0x6EC6E6), 20, 200);
        },
        static (p, light) => Waves(p, light.IsDark ? Color.Rgb(0x27467A) : Color.Rgb(0x4FB3DD), -120, 240),
        static (p, light) => Waves(p, light.IsDark ? Color.Rgb(0x203B6B) : Color.Rgb(0x3A9FD0), -290, 300),
    ]);

    public static Backdrop SnowField { get; } = new("snow field", -300,
    [
        static (p, light) =>
        {
            Scenery.Sky(p, light);
            Scenery.Cloud(p, light, -520, 390);
            Scenery.Hills(p, light.Far.Darker(0.05f), 40, 120, 0, 140, 60);
        },
        static (p, light) =>
        {
            Scenery.Hills(p, light.Far, -110, -60, -120, -50, -110);
            for (var i = 0; i < 7; i++)
                Scenery.Fir(p, light, -1110 + (i * 370) + (i % 2 * 60), -140 - (i % 3 * 24), 0.9f + (i % 3 * 0.14f));
            Scenery.Hills(p, light.Middle, -210, -190, -220, -190, -210);
        },
        static (p, light) => Scenery.Hills(p, light.Near, -280, -250, -290, -256, -280),
    ], light: Light.Winter);

    private static void Barn(Painter p, Light light, float x, float y) => p.At(Scenery.Place(x, y, 1.25f), p =>
    {
        var red = light.IsDark ? Color.Rgb(0x7C3B46) : Color.Rgb(0xE05E4E);
        p.Fill(Shape.Draw(o => o.Move(-170, 0).Line(-170, 190).Line(-100, 290).Line(0, 330).Line(100, 290).Line(170, 190).Line(170, 0).Close()), red);
        p.Stroke(Shape.Draw(o => o.Move(-186, 178).Line(-106, 298).Line(0, 342).Line(106, 298).Line(186, 178)), Color.Rgb(0x8C5A45), 22);
        p.Fill(Shape.Box(new(-70, 0, 140, 150), 8), Color.White);
        p.Fill(Shape.Box(new(-60, 0, 120, 140), 6), red.Darker(0.15f));
        p.Stroke(Shape.Draw(o => o.Move(-54, 6).Line(54, 134).Move(54, 6).Line(-54, 134)), Color.White, 10);
        p.Fill(Shape.Circle(new(0, 232), 30), Color.White);
        p.Fill(Shape.Circle(new(0, 232), 21), light.IsDark ? Color.Rgb(0xFFE08A) : Color.Rgb(0x8C4A3E));
    });

    private static void Waves(Painter p, Color color, float y, float length)
    {
        p.Fill(Shape.Draw(o =>
        {
            o.Move(-1200, -540).Line(-1200, y);
            for (var x = -1200f; x < 1200; x += length)
                o.Curve(x + (length * 0.25f), y + 26, x + (length * 0.5f), y).Curve(x + (length * 0.75f), y - 26, x + length, y);
            o.Line(1200, -540).Close();
        }), Paint.Linear(new(0, y), new(0, y - 260), color.Lighter(0.16f), color));
        for (var i = 0; i < 12; i++)
            p.Fill(Shape.Box(new(-1150 + (i * 211), y - 70 - (i * 37 % 60), 70, 8), 4), Color.White.WithAlpha(0.35f));
    }
}
