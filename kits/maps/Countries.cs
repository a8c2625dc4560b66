namespace Tovana.Modules.Maps;

/// <summary>Open countries, and what stands in them.</summary>
public static class Countries
{
    // Nine, so that no two neighbours are alike, neither in a row of ten nor one above the other.
    private static readonly string[] s_landmarks = ["castle", "school", "ferris wheel", "hut", "factory", "classical building", "circus tent", "house with garden", "stadium"];

    private static readonly Lazy<IReadOnlyList<Picture>> s_villages = new(static () => [.. s_landmarks.Select(Village)]);
    private static readonly Lazy<IReadOnlyList<Picture>> s_islands = new(static () => [.. Enumerable.Range(0, Things.IslandLooks - 1).Select(Island)]);
    private static readonly Lazy<IReadOnlyList<Picture>> s_planets = new(static () => [.. Colors.Eight.Take(7).Select(Planet)]);

    private static readonly Lazy<IReadOnlyList<SkeletonData>> s_cars = new(static () => [Vehicles.Get("taxi"), Vehicles.Get("truck"), Vehicles.Get("car")]);
    private static readonly Lazy<IReadOnlyList<SkeletonData>> s_boats = new(static () => [.. new[] { "sailboat", "speedboat", "canoe" }.Select(static name => Rigs.Vehicle(Pictures.Get(name)))]);
    private static readonly Lazy<IReadOnlyList<SkeletonData>> s_comets = new(static () => [.. new[] { Colors.Yellow, Colors.Pink, Colors.Blue }.Select(static color => Rigs.Prop(Comet(color)))]);

    /// <summary>Small villages, each around something of its own, and roads between them.</summary>
    public static OpenCountry Villages(uint ground, params string[] strewn) =>
        new() { Ground = Color.Rgb(ground), Way = Color.Rgb(0xE8D3A8), IsRoad = true, Strewn = strewn, Places = s_villages.Value, Travellers = (s_cars.Value, Map_SoundKey.mn622_car) };

    public static OpenCountry Sea(uint water, params string[] strewn) =>
        new() { Ground = Color.Rgb(water), Way = Color.White.WithAlpha(0.55f), Strewn = strewn, Places = s_islands.Value, Travellers = (s_boats.Value, Map_SoundKey.boats) };

    public static OpenCountry Space(uint sky, params string[] strewn) =>
        new() { Ground = Color.Rgb(sky), Way = Color.White.WithAlpha(0.35f), HasWeather = false, Strewn = strewn, Places = s_planets.Value, Travellers = (s_comets.Value, Map_SoundKey.comets) };

    private static Picture Village(string landmark) => Picture.Draw($"village with a {landmark}", 280, 270, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -24), new(276, 206))), Color.Rgb(0xF3E4BF));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -20), new(256, 186))), Color.Rgb(0xB7DE86));
        p.Draw(Pictures.Get(landmark), Rect.Around(new(0, 52), new(142)));
        foreach (var side in new[] { -1, 1 })
            p.Draw(Pictures.Get("house"), Rect.Around(new(side * 88, 2), new(82)));
    });

    private static Picture Island(int look) => Picture.Draw($"island {look} on a map", 300, 272, p =>
    {
        var island = Things.Island(look);
        p.Draw(island, Rect.Around(default, island.Size * 0.68f));
    });

    /// <summary>A star with a long tail. It flies to the right.</summary>
    private static Picture Comet(Color color) => Picture.Draw($"comet in {color}", 330, 96, p =>
    {
        foreach (var (width, length, alpha) in new[] { (40, 290, 0.22f), (27, 220, 0.35f), (15, 150, 0.55f) })
            p.Fill(Shape.Polygon(new(118, width), new(118 - length, 0), new(118, -width)), color.WithAlpha(alpha));
        p.Fill(Shape.Star(5, 46, 23).Move(116, 0), color.Lighter(0.4f));
        p.Fill(Shape.Star(5, 30, 15).Move(116, 0), Color.White);
    });

    private static Picture Planet(Color color) => Picture.Draw($"planet in {color}", 270, 250, p =>
    {
        var ball = Shape.Circle(112);
        p.Fill(ball, color);
        p.Within(ball, p =>
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(-30, 74), new(250, 40))), color.Lighter(0.25f));
            p.Fill(Shape.Ellipse(Rect.Around(new(30, 12), new(280, 34))), color.Lighter(0.15f));
            p.Fill(Shape.Ellipse(Rect.Around(new(-20, -100), new(260, 60))), color.Darker(0.12f));
        });
    });
}
