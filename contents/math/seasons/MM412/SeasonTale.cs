namespace Tovana.Contents.Math.MM412;

/// <summary>A little story of a season in three moments, and a picture that only looks like its middle.</summary>
internal sealed record SeasonTale(Backdrop Where, SkeletonData Friend, Moment Beginning, Moment Middle, Moment End, Moment Wrong)
{
    public const float FriendAt = -200, FriendSize = 1.15f;

    private const float Pause = 0.4f;

    public float Ground => Where.Where(Place.Ground).Bottom;

    /// <summary>The film.</summary>
    public Storyboard Tell()
    {
        var story = new Storyboard(Where);
        var friend = story.Add(Friend, FriendAt, size: FriendSize, order: 5);
        var there = new Dictionary<(Picture Look, Vector2 Middle, float Height), Actor>();
        foreach (var (look, middle, height) in Beginning.Things)
            there[(look, middle, height)] = story.Add(look, middle + new Vector2(0, Ground), height, order: 3);
        foreach (var moment in (Moment[])[Beginning, Middle, End])
        {
            foreach (var gone in there.Keys.Except(moment.Things).ToArray())
            {
                there[gone].Vanish();
                there.Remove(gone);
            }
            foreach (var thing in moment.Things.Except(there.Keys))
                there[thing] = story.Add(thing.Look, thing.Middle + new Vector2(0, Ground), thing.Height, order: 3).Appear();
            friend.Hold(moment.Held, moment.HeldHeight).Wear(moment.Hat);
            moment.Does?.Invoke(story, friend, moment.Things.Length > 0 ? there[moment.Things[0]] : friend);
            friend.Say(moment.Line, moment.Does is null ? moment.Act : null);
            story.Wait(Pause);
        }
        return story;
    }
}
