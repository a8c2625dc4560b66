namespace Tovana.Contents.Logic.LS601;

/// <summary>Three friends leave the station for the sea.</summary>
internal static class SeaFilm
{
    private const float Rails = -212, Start = 330, End = 2600;

    public static Storyboard Tell()
    {
        var story = new Storyboard(Backdrops.RailwayStation);
        var master = story.Add(Guests.Get("grandfather"), 560, order: 60);
        RailTrain train = null!;
        story.Do(() =>
        {
            var track = Route.Straight(new Vector3(End, Rails, 0)).From(new(-1500, Rails, 0));
            train = RailTrain.Add(master.Figure.Node.Parent!, track, "red", Cast.Bimo, [Cast.Vezo, Cast.Vovev], 0.85f);
            train.Nose = 1500 + Start;
        });
        master.Say("All aboard! This train goes to the sea!", "greeting");
        story.Sound("whistle");
        story.Do(() =>
        {
            train.Act("correct");
            train.Go(1500 + End, 4, Ease.InQuad).Forget();
        });
        story.Sound("train");
        story.Wait(0.4f);
        master.Say("Have a good trip!", "greeting");
        story.Wait(0.3f);
        return story;
    }
}
