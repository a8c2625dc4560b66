namespace Tovana.Contents.Coding.C1265;

/// <summary>Where Jake and Vezez wonder what one could be. On the shelf lies a thing of each job; a star tells which were tried.</summary>
public sealed class JobRoom : Component
{
    private const float Floor = -400, Shelf = 262, ThingHeight = 130, StarHeight = 58, Apart = 205;

    public SkeletonRenderer jake = null!, vezez = null!;

    private Node[] _things = [], _stars = [];

    public static JobRoom Add(Node parent)
    {
        var node = new Node("room", parent);
        Backdrops.EmptyRoom.AddTo(node);
        return node.Add<JobRoom>(room =>
        {
            room.jake = node.Figure(Guests.Get("boy"), new(-588, Floor), order: 10, height: 440);
            room.vezez = node.Figure(Cast.Vezez, new(580, Floor), order: 10, height: 440);
            room._things = [.. Jobs.All.Zip(Arrange.Row(Jobs.All.Count, Apart), (job, at) => node.Picture(job.Thing, at + new Vector2(0, Shelf), ThingHeight, order: 2).Node)];
            room._stars = [.. room._things.Select(static thing => thing.Picture(Pictures.Star, new(52, -40), StarHeight, order: 3).Node)];
            foreach (var star in room._stars)
                star.IsSwitchedOn = false;
        });
    }

    /// <summary>Both step aside where they would only be in the way, and come back.</summary>
    public void ShowFriends(bool isShown) => (jake.Node.IsSwitchedOn, vezez.Node.IsSwitchedOn) = (isShown, isShown);

    /// <summary>Gives a star to each job that was tried; a new one comes before one's eyes.</summary>
    public void Mark(JobData jobs)
    {
        foreach (var (job, star) in _stars.Index())
        {
            if (star.IsSwitchedOn || !jobs.HasPlayed(job))
                continue;
            star.IsSwitchedOn = true;
            star.PopUp();
            _things[job].Pulse();
        }
    }
}
