namespace Tovana.Stock;

/// <content>The sea and what lies in it.</content>
public static partial class Backdrops
{
    public static Backdrop Sea { get; } = new("sea", -300)
    {
        HasTwoSides = true,
        Places = { [Place.Water] = new(-700, -300, 1400, 500) },
        Far = static s =>
        {
            s.Sky(horizon: 60);
            s.Cloud(-620, 360, 1.2f);
            s.Cloud(60, 430, 0.75f, 1);
            s.Cloud(1000, 250, 0.8f, 2);
            s.Birds(-260, 300);
            s.Waves(60, Palette.Sky, 150, 3);
            s.Away(0.25f).Island(-700, 52, 0.62f);
            s.Away(0.2f).Sailboat(780, 40, 0.55f, Palette.Coral);
            s.Glints(new(-1150, -60, 2300, 90), 18);
        },
        Middle = static s =>
        {
            s.Waves(-90, Palette.Blue, 200);
            s.Glints(new(-1150, -230, 2300, 90), 14, 5);
        },
        Near = static s =>
        {
            s.Waves(-250, Palette.Ocean.Lighter(0.12f), 240, 15, 60);
            s.Glints(new(-1150, -400, 2300, 90), 12, 9);
            s.Waves(-440, Palette.Ocean, 300, 17);
        },
    };

    /// <summary>The sea from its side: boats on it, and fish below.</summary>
    public static Backdrop Waterline { get; } = new("waterline", -390)
    {
        Places = { [Place.Water] = new(-700, -330, 1400, 440) },
        Far = static s =>
        {
            s.Sky(horizon: 140);
            s.Cloud(-700, 390, 0.9f);
            s.Cloud(60, 420, 0.7f, 1);
            s.Cloud(1010, 300, 0.8f, 2);
            s.Birds(330, 300);
            s.Away(0.25f).Island(880, 150, 0.55f);
            s.Fill(WaterBelow(150, 16), Color.Rgb(0x86DCEE));
            s.Fill(WaterBelow(132, 12), Color.Rgb(0x66CBE6), Color.Rgb(0x2C84BB));
            var rock = Color.Rgb(0x3B8FC0);
            s.Rock(-960, -340, 420, 200, rock);
            s.Rock(840, -340, 520, 230, rock);
        },
        Middle = static s =>
        {
            s.Hills(Palette.Sand.Darker(0.08f), -350, -330, -365, -360, -335, -350);
            s.Seaweed(-860, -350, 260, Palette.Pine);
            s.Coral(-700, -370, 0.9f, Palette.Coral);
            s.Rock(640, -375, 200, 90, Palette.Lilac);
            s.Seaweed(800, -360, 220, Palette.Teal);
        },
        Near = static s =>
        {
            s.Hills(Palette.Sand, -402, -392, -408, -396, -402);
            s.Pebbles(90, 16, Palette.Sand.Darker(0.1f));
            s.Coral(930, -470, 0.7f, Palette.Rose);
        },
    };

    public static Backdrop UnderWater { get; } = Seabed("under water", hasRocks: true);

    /// <summary>The same without rocks, for those that a scene brings along, and so without corals, which need something to hold on to.</summary>
    public static Backdrop SandySeabed { get; } = Seabed("sandy seabed", hasRocks: false);

    private static Backdrop Seabed(string name, bool hasRocks) => new(name, -390)
    {
        Places = { [Place.Water] = new(-700, -300, 1400, 760) },
        Far = s =>
        {
            s.Depths();
            s.SunRays();
            if (!hasRocks)
                return;
            var rock = Color.Rgb(0x3B8FC0);
            s.Rock(-940, -340, 420, 230, rock);
            s.Rock(-660, -340, 260, 120, rock);
            s.Rock(890, -340, 520, 260, rock);
        },
        Middle = s =>
        {
            s.Hills(Palette.Sand.Darker(0.08f), -330, -300, -345, -340, -305, -330);
            s.Seaweed(-930, -330, 330, Palette.Pine);
            s.Seaweed(680, -340, 250, Palette.Teal);
            if (hasRocks)
            {
                s.Coral(-770, -340, 1.25f, s.Cloth(Palette.Coral));
                s.Coral(910, -340, 1.1f, Palette.Rose);
                s.Rock(-590, -350, 190, 96, Palette.Lilac);
                s.Rock(800, -350, 240, 130, Palette.Lilac);
            }
            s.Bubbles(-790, -80);
            s.Bubbles(690, 120, 4);
        },
        Near = s =>
        {
            s.Hills(Palette.Sand, -372, -362, -378, -366, -372);
            s.Pebbles(110, 16, Palette.Sand.Darker(0.1f));
            s.Seaweed(890, -470, 170, Palette.Leaf);
            if (!hasRocks)
                return;
            s.Coral(-900, -460, 0.7f, Palette.Honey);
            s.Rock(640, -490, 120, 54, Palette.Lilac);
        },
    };

    public static Backdrop IceFloes { get; } = new("ice floes", -290, Season.Winter)
    {
        HasTwoSides = true,
        Places = { [Place.Water] = new(-700, -490, 1400, 100) },
        Far = static s =>
        {
            s.Sky(horizon: 20);
            s.Cloud(-460, 410, 1, 2);
            s.Cloud(180, 350, 0.7f, 1);
            s.Waves(30, Palette.Sky, 150, 3);
            s.Away(0.4f).Iceberg(-480, 24, 0.5f, true);
            s.Away(0.25f).Iceberg(-880, 16, 0.95f - ((int)s.Light.Character.View * 0.12f));
            s.Away(0.25f).Iceberg(880, 14, 0.8f - (s.Light.Character.Trees * 0.1f), true);
            s.Glints(new(-1150, -110, 2300, 90), 18);
        },
        Middle = static s =>
        {
            s.Waves(-130, Palette.Blue.Lighter(0.1f), 240, 10);
            s.Floe(-1000, -160, 260);
            s.Floe(990, -170, 300);
        },
        Near = static s =>
        {
            s.Floe(0, -285, 1640);
            s.Floe(-880, -450, 260);
            s.Floe(930, -470, 330);
            s.Glints(new(-700, -520, 1400, 60), 8);
        },
    };

    /// <summary>The same sea without the large floe, for ice that a scene brings along.</summary>
    public static Backdrop OpenIce { get; } = new("open ice", -290, Season.Winter)
    {
        HasTwoSides = true,
        Places = { [Place.Water] = new(-960, -490, 1920, 320) },
        Far = IceFloes.Far,
        Middle = IceFloes.Middle,
        Near = static s => s.Glints(new(-1100, -500, 2200, 300), 22),
    };

    /// <summary>All that is below a surface with small waves.</summary>
    private static Shape WaterBelow(float surface, float wave) => Shape.Draw(o =>
    {
        const float Half = Backdrop.Width / 2, Length = 200;
        o.Move(-Half, surface);
        for (var x = -Half; x < Half; x += Length)
            o.Curve(x + (Length * 0.25f), surface + wave, x + (Length * 0.25f), surface + wave, x + (Length / 2), surface).Curve(x + (Length * 0.75f), surface - wave, x + (Length * 0.75f), surface - wave, x + Length, surface);
        o.Line(Half, -Backdrop.Height / 2).Line(-Half, -Backdrop.Height / 2).Close();
    });
}
