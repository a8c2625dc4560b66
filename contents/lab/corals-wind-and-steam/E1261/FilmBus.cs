namespace Tovana.Contents.Exp.E1261;

/// <summary>The bus of the band in a film, with a turtle at each window.</summary>
internal sealed class FilmBus
{
    private static readonly SkeletonData[] s_seats = [BandTurtles.Blue, BandTurtles.Yellow, BandTurtles.Purple, BandTurtles.Pink];

    private readonly Storyboard _story;
    private readonly Actor _bus;

    private FilmBus(Storyboard story, Actor bus) => (_story, _bus) = (story, bus);

    public static FilmBus Add(Storyboard story, float x, float size, float? y = null)
    {
        var bus = story.Add(Vehicles.Get("bus"), x, y, size, order: 2);
        story.Do(() =>
        {
            for (var seat = 0; seat < s_seats.Length; seat++)
                bus.Figure.Seat(s_seats[seat], seat + 1);
        });
        return new(story, bus);
    }

    public void Drive(float to, float seconds)
    {
        _bus.Act("move", then: "move");
        _bus.Slide(_bus.Middle with { X = to }, seconds);
    }

    /// <summary>Goes without any fuel: it is pulled, or has still been fast.</summary>
    public void Roll(float to, float seconds)
    {
        _bus.Act("roll", then: "roll");
        _bus.Slide(_bus.Middle with { X = to }, seconds);
    }

    /// <summary>A line of a turtle at its window.</summary>
    public void Say(SkeletonData turtle, string line) => _bus.Say(turtle, line);

    public void Stop() => _bus.Act("stop");

    /// <summary>Who sits at these windows has got out; the first one is at the front.</summary>
    public void Empty(params int[] windows) => _story.Do(() =>
    {
        foreach (var slot in windows.Select(window => _bus.Figure.Skeleton.FindSlot($"seat{window}")!))
            slot.Attachment = (Seat)slot.Attachment! with { Rider = null };
    });
}
