namespace Tovana.Contents.Math.Seasons;

/// <summary>A landscape in which friends take what is put on them, or on what they are put.</summary>
public abstract class ItemStage : PlavoOpenWorldStage<ItemRecord>
{
    /// <summary>Whoever stands behind somebody can be seen when their middles are so far apart, in widths of both.</summary>
    private const float Beside = 0.2f;

    /// <summary>Whoever is farther behind somebody in the water looks over their head. Those who are in it already have sunk a little.</summary>
    private const float Behind = 80;

    private const float HalfWidth = 60;

    /// <summary>Whoever lets go of a thing so near to somebody who has asked for it wanted to give it to them.</summary>
    private const float NearFriend = 300;

    /// <summary>How far one steps aside, in widths of both: if there is room, so far that both are seen whole.</summary>
    private static readonly float[] s_steps = [0.4f, 0.21f, 0.6f, 0.8f, 1, 1.2f, 1.4f, 1.6f];

    /// <summary>All that friends can have.</summary>
    public IReadOnlyList<FriendItem> items = [];

    /// <summary>Where the water is, if there is any.</summary>
    public LandPlace? water;

    /// <summary>A pool or a rink, if there is one: so low that a friend who is held over it has the feet before it.</summary>
    public LandPlace? basin;

    /// <summary>What is heard when a friend takes something, if that has a sound of its own.</summary>
    /// <param name="isNew">Whether the thing or the friend comes out of the tray: that is heard, too.</param>
    protected virtual string EquipSound(bool isNew) => "";

    /// <summary>Bringing a thing from the tray to a friend, as a hand shows it.</summary>
    public Move? Hand(ItemFriend friend, FriendItem item) => Fetch(item.Type, () => new(friend.Area.Center, 0));

    /// <summary>Whether somebody takes a thing where it was let go, or it may lie there. What has lain elsewhere before is gone then, and needn't go back.</summary>
    internal bool HasPlaceFor(ItemThing item) => !item.IsNew || FriendAt(item) is not null || MayLie(item);

    protected virtual bool MayLie(ItemThing item) => true;

    /// <summary>Whether somebody has a use for a thing there.</summary>
    protected virtual bool Takes(ItemFriend friend, ItemThing item) => true;

    protected override void OnPlaceObject(PlavoPlacementObject thing, bool isNew)
    {
        if (thing is ItemFriend friend)
        {
            if (isNew)
                Replace(friend);
            ComeOutFromBehind(friend);
            var found = Node.FindAll<ItemThing>(Among.Active).Where(item => item.Enabled && IsAt(friend, item) && Takes(friend, item)).MinBy(item => Distance(friend, item));
            if (found is not null)
                Give(friend, found);
            OnStands(friend, found is not null);
        }
        else if (thing is ItemThing item)
        {
            if (FriendAt(item) is { } owner)
            {
                Give(owner, item);
                OnStands(owner, true);
            }
            else if (MayLie(item))
            {
                item.Fall();
                OnLeft(item);
                if (Node.FindAll<ItemFriend>(Among.Active).Any(friend => HasAskedFor(friend, item) && Distance(friend, item) < NearFriend))
                    SoundLoader.PlayFromKeyIfNonePlaying(PlavoOpenWorldSoundKey.RightOnFriend);
            }
            else
                Vanish(item);
        }
        else if (Node.FindAll<ItemFriend>(Among.Active).Any(one => OpenWish(one) is not null && one.Area.Contains(thing.Node.ExGetSeenMiddle().AsVector2())))
        {
            OnUnwanted();
        }
    }

    /// <summary>Something that nobody can hold was brought to somebody who has asked for something else.</summary>
    protected virtual void OnUnwanted() { }

    /// <summary>Somebody stands at a new place, or has got something.</summary>
    protected virtual void OnStands(ItemFriend friend, bool hasGot) { }

    /// <summary>Somebody has taken something: that may be what they have asked for.</summary>
    protected virtual void OnTaken(ItemFriend friend, FriendItem item) => Guides.Give(friend, item.Type);

    /// <summary>The wish that somebody has told, when they have got something else; null when it isn't so.</summary>
    protected static PlavoOpenWorldGuideObject? OpenWish(ItemFriend friend) =>
        friend.Node.Get<PlavoOpenWorldGuideObject>() is { wantsItself: true, GuideState: EGuideState.Mark } guide && !friend.Has(guide) ? guide : null;

    /// <summary>Whether somebody who has got something still waits for what they have asked for, be it to hold or to stand beside them.</summary>
    protected static bool StillWaits(ItemFriend friend) => friend.Node.Get<PlavoOpenWorldGuideObject>() is { GuideState: EGuideState.Mark, move: null } guide && !friend.Has(guide);

    /// <summary>Nobody has taken a thing that was let go here.</summary>
    protected virtual void OnLeft(ItemThing item) { }

    protected override void Write(PlavoPlacementObject thing, ItemRecord record)
    {
        record.itemType = (thing as ItemFriend)?.Item?.Type ?? -1;
        // It may still be falling.
        if (thing is ItemThing item)
            (record.positionX, record.positionY) = (item.Ground.X, item.Ground.Y);
    }

    protected override void Read(PlavoPlacementObject thing, ItemRecord record)
    {
        if (thing is ItemFriend friend)
            friend.Item = items.FirstOrDefault(item => item.Type == record.itemType);
    }

    /// <summary>On whom a thing was put: of several whoever has asked for it, else whoever is nearest.</summary>
    private ItemFriend? FriendAt(ItemThing item) =>
        Node.FindAll<ItemFriend>(Among.Active).Where(friend => friend is { Enabled: true, IsBusy: false } && IsAt(friend, item) && Takes(friend, item))
            .MinBy(friend => (HasAskedFor(friend, item) ? 0 : 1, Distance(friend, item)));

    /// <summary>Whether somebody has told that they want just this.</summary>
    protected virtual bool HasAskedFor(ItemFriend friend, ItemThing item) =>
        friend.Node.Get<PlavoOpenWorldGuideObject>() is { wantsItself: true, GuideState: EGuideState.Mark } guide && guide.wish(item.item.Type);

    private static bool IsAt(ItemFriend friend, ItemThing item) => friend.Area.Contains(MiddleOf(item));

    private static float Distance(ItemFriend friend, ItemThing item) => Vector2.Distance(friend.Area.Center, MiddleOf(item));

    protected static Vector2 MiddleOf(ItemThing item) => item.Node.ExGetSeenMiddle() is var middle ? new(middle.X, middle.Y) : default;

    private void Give(ItemFriend friend, ItemThing thing)
    {
        friend.Item = thing.item;
        SoundLoader.PlaySfxFromKey(EquipSound(friend.IsNew || thing.IsNew));
        thing.Node.Destroy();
        OnTaken(friend, thing.item);
    }

    /// <summary>Whoever was let go in the air above somebody has come down behind them, and would hardly be seen there. In the water nobody is right behind or before somebody.</summary>
    private void ComeOutFromBehind(ItemFriend friend)
    {
        var (land, place) = (customShareData.openWorldMap, friend.Node.Position);
        var pool = water?.Holds(place) == true ? water : null;
        var hasFallen = place.Y == land.Ground.Top && basin?.Holds(place) != true;
        var reach = hasFallen ? float.MaxValue : Behind;
        if ((!hasFallen && pool is null) || WhoIsAt(friend, reach) is not { } other)
            return;
        var (widths, middle) = (friend.Area.Width + other.Area.Width, other.Node.Position.X);
        foreach (var step in s_steps.SelectMany(step => place.X < middle ? new[] { -step, step } : [step, -step]))
        {
            var beside = land.GetClosestPoint(place with { X = middle + (step * widths) });
            // A round pool is wide only in its middle.
            if (!HasRoomIn(pool, beside))
                beside.Y = pool!.Node.Position.Y;
            friend.Node.Position = beside;
            if (HasRoomIn(pool, beside) && WhoIsAt(friend, reach) is null)
                return;
        }
        friend.Node.Position = place;
    }

    /// <summary>Whether somebody there is in the pool with both arms; on land there always is.</summary>
    private static bool HasRoomIn(LandPlace? pool, Vector3 feet) => pool is null || (pool.Holds(feet - new Vector3(HalfWidth, 0, 0)) && pool.Holds(feet + new Vector3(HalfWidth, 0, 0)));

    private ItemFriend? WhoIsAt(ItemFriend friend, float reach) => Node.FindAll<ItemFriend>(Among.Active).FirstOrDefault(other =>
        other != friend && other.Enabled && friend.Node.Position.Y - other.Node.Position.Y is var behind && behind > -Behind && behind < reach
        && MathF.Abs(other.Area.Center.X - friend.Area.Center.X) < (friend.Area.Width + other.Area.Width) * Beside);

    /// <summary>Of each friend there is only one: whoever stood there before makes room.</summary>
    private void Replace(ItemFriend friend)
    {
        foreach (var other in Node.FindAll<ItemFriend>(Among.Active).Where(other => other != friend && other.Enabled && other.objectType == friend.objectType).ToArray())
            Vanish(other);
    }
}
