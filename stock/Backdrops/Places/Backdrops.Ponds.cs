namespace Tovana.Stock;

/// <content>Ponds where frogs are at home.</content>
public static partial class Backdrops
{
    /// <summary>A pond with reeds and water lilies.</summary>
    public static Backdrop Pond { get; } = AtThePond("pond", water: 1);

    /// <summary>The same pond after weeks without rain: there is only a puddle left, and the grass is yellow.</summary>
    public static Backdrop DryPond { get; } = AtThePond("dry pond", water: 0.3f);

    private static Backdrop AtThePond(string name, float water)
    {
        var isDry = water < 1;
        return new(name, -340)
        {
            Far = s =>
            {
                // High above the middle, so that a sunshade there has its shadow below it.
                s.Sky(sunX: isDry ? 0 : 640);
                s.Cloud(-700, 400, 0.8f, 1);
                if (!isDry)
                {
                    s.Cloud(-120, 430, 1, 2);
                    s.Cloud(1010, 300, 0.8f);
                }
                s.Away(0.5f).Hills(Grass(s), -40, 60, -20, 50, 10, -40);
            },
            Middle = s =>
            {
                var far = s.Away(0.25f);
                far.Hills(Grass(s), -90, -76, -100, -70, -84, -90);
                foreach (var (x, size) in new[] { (-1060f, 0.7f), (-480, 0.5f), (-400, 0.62f), (470, 0.5f), (1060, 0.74f) })
                    far.Tree(x, -92, size, (int)x % 3 == 0 ? 1 : 0);
                s.Hills(Grass(s), -128, -122, -130, -124, -128);
                s.PondBed(new(0, -204), new(1500, 132), water);
                s.RowingBoat(-560, -188, 0.8f, isDry ? 13 : 0);
                s.Boulders(610, -184, isDry ? 0.8f : 0.6f);
                s.Cattails(-770, -206, 1, isDry);
                s.Cattails(-890, -226, 0.8f, isDry);
                s.Cattails(770, -200, 1.05f, isDry);
                s.Cattails(900, -224, 0.85f, isDry);
                if (isDry)
                    return;
                s.WaterLily(-400, -190, 1, hasFlower: true);
                s.WaterLily(-300, -224, 0.8f);
                s.WaterLily(420, -186, 0.8f);
                s.WaterLily(500, -222, 1.05f, hasFlower: true);
            },
            Near = s =>
            {
                s.Hills(Grass(s), -282, -274, -286, -276, -282);
                s.Tufts(new(-1180, -510, 2360, 190), 24);
                if (isDry)
                    s.Pebbles(70, 12, Palette.Stone);
                else
                    s.Flowers(new(-1160, -500, 2300, 60), 14, 3);
            },
        };

        Color Grass(Scenery s) => isDry ? Color.Lerp(s.Light.Land, Palette.Straw, 0.62f) : s.Light.Land;
    }
}
