namespace Tovana.Contents.Math.MM607;

/// <summary>An airplane brings the numbers.</summary>
internal static class ParachuteFilm
{
    private const float PlaneAt = 90;

    public static Storyboard Tell()
    {
        var story = new Storyboard(Backdrops.Sky);
        var plane = story.Add(Vehicles.Get("airplane"), 0, PlaneAt - 160, 1.5f, order: 5);
        story.Do(() => plane.Figure.Seat(Cast.Dodu));
        // One sees him at the window; this is his voice.
        var captain = story.Add(Cast.Dodu, 60, PlaneAt, 0.3f, order: 4);
        captain.Say("This is your captain speaking! The clock in the park has lost its numbers.", "greeting");
        story.Sound("whoosh");
        foreach (var (i, number) in new[] { 12, 3, 6, 9 }.Index())
        {
            var jumper = story.Add(Jumper(number), new(-330 + (i * 220), -60), 260, order: 3).Appear();
            jumper.Slide(new(-420 + (i * 280), -720 - (i % 2 * 80)), 6);
        }
        captain.Say("Ready, numbers? Parachutes away!", "correct");
        return story;
    }

    private static Picture Jumper(int number) => Picture.Draw($"jumper {number}", 330, 460, p =>
    {
        p.At(0, 65, Things.Parachute(Colors.Eight[number % Colors.Eight.Count]).Draw);
        p.At(0, -140, ParkClock.Number(number).Draw);
    });
}
