namespace Tovana.Contents.Math.MM607;

/// <summary>An airplane brings the numbers.</summary>
internal static class ParachuteFilm
{
    private const float PlaneAt = 90;

    public static Storyboard Tell()
    {
        var story = new Storyboard(Backdrops.Sky);
        var plane = story.Add(Vehicles.Get("airplane"), 0, PlaneAt - 160, 1.5f, order: 5);
        plane.Seat(Cast.Dodu);
        // They pass by, and so it flies.
        foreach (var (i, y) in new[] { 330f, -250, 120 }.Index())
            story.Add(s_cloud, new(700 + (i * 560), y), 170).Slide(new(-1500 + (i * 560), y), 14);
        plane.Say(Cast.Dodu, "This is your captain speaking! The clock in the park has lost its numbers.");
        story.Sound("whoosh");
        foreach (var (i, number) in new[] { 12, 3, 6, 9 }.Index())
        {
            var jumper = story.Add(Jumper(number), new(-330 + (i * 220), -60), 260, order: 3).Appear();
            jumper.Slide(new(-420 + (i * 280), -720 - (i % 2 * 80)), 6);
        }
        plane.Say(Cast.Dodu, "Ready, numbers? Parachutes away!");
        return story;
    }

    private static readonly Picture s_cloud = Picture.Draw("passing cloud", 420, 170, static p =>
    {
        foreach (var (x, y, size) in new[] { (-110f, -20f, 110f), (-20, 16, 150), (90, -10, 120) })
            p.Fill(Shape.Circle(new(x, y), size / 2), Color.White);
        p.Fill(Craft.Box(0, -50, 330, 60, 30), Color.White);
    });

    private static Picture Jumper(int number) => Picture.Draw($"jumper {number}", 330, 460, p =>
    {
        p.At(0, 65, Things.Parachute(Colors.Eight[number % Colors.Eight.Count]).Draw);
        p.At(0, -140, ParkClock.Number(number).Draw);
    });
}
