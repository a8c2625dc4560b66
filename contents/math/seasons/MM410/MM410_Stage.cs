namespace Tovana.Contents.Math.MM410;

/// <summary>Hills and a frozen pond.</summary>
public sealed class MM410_Stage : ItemStage
{
    private static readonly string[] s_toTheHill = [MM410_SoundKey.kr_math_na_37_b, MM410_SoundKey.kr_math_na_38_b], s_toTheIce = [MM410_SoundKey.kr_math_na_39_b, MM410_SoundKey.kr_math_na_40_b],
        s_notThat = [MM410_SoundKey.NotBlueSled, MM410_SoundKey.NotBrownSled, MM410_SoundKey.SomethingElse];

    public MM410_SlidingArea[] slidingAreas = [];
    public MM410_SkateArea skateArea = null!;

    /// <summary>Stands at the rink, and needs nothing.</summary>
    public MM410_Object watcher = null!;

    private string[] _hints = [];

    protected override string Intro => MM410_SoundKey.kr_m_na_152;

    protected override string[] Prompts { get; } = [MM410_SoundKey.kr_math_na_37_b, MM410_SoundKey.kr_math_na_39_b];

    /// <summary>Whoever was left on the pond goes on skating.</summary>
    protected override Task Run()
    {
        // Nobody complains on the way down the hill, or over the ice.
        foreach (var guide in Guides.guides)
            guide.isContent = () => guide.Node.Get<MM410_Character>() is { } friend && (friend.IsBusy || skateArea.Has(friend) || friend.Has(guide));
        foreach (var friend in characters.OfType<MM410_Character>())
            Play(friend);
        return base.Run();
    }

    protected override string DropSound(PlavoPlacementObject thing, bool isNew) => isNew ? MM410_SoundKey.mm402_02_object : MM410_SoundKey.mm410_02_snowdrophard;

    protected override string EquipSound(bool isNew) => MM410_SoundKey.mm410_04_object;

    protected override void OnStands(ItemFriend friend, bool hasGot)
    {
        var character = (MM410_Character)friend;
        // Whoever is carried about with what they wished for has it.
        if (!hasGot && friend.Item is { } kept)
            Guides.Give(friend, kept.Type);
        var afterPraise = hasGot && friend.Node.Get<PlavoOpenWorldGuideObject>()?.wish(friend.Item!.Type) == true ? 1 : 0;
        if (hasGot)
            StopAsking(s_notThat);
        if (Play(character))
        {
            StopAsking(s_toTheHill);
            // It is a short way: later it would be over.
            if (!WantedToSlide(friend))
                SoundLoader.PlayFromKeyIfNonePlaying(MM410_SoundKey.kr_math_na_45_b);
            // It was given up there: once more is even better.
            Tell(afterPraise, hasGot ? [MM410_SoundKey.kr_math_na_38_b] : []).Forget();
        }
        else if (hasGot && WhyNotThat(friend) is { } why)
        {
            if (!skateArea.Has(character))
                friend.Reaction.PlayReaction();
            Correct(why);
        }
        else if (skateArea.Has(character))
        {
            StopAsking(s_toTheIce);
            SoundLoader.PlaySfxFromKey(MM410_SoundKey.mm410_03_skate);
        }
        else if (hasGot)
        {
            friend.Reaction.PlayReaction();
            if (MM410_SlidingArea.CanSlidingItem(friend.Item))
                Tell(afterPraise, MM410_SoundKey.kr_math_na_38_b).Forget();
            else if (MM410_SkateArea.CanSkateItem(friend.Item))
                Tell(afterPraise, MM410_SoundKey.kr_math_na_40_b).Forget();
            // Whoever waits for company likes a snowball, too, but it is none.
            else if (StillWaits(friend))
                Correct(MM410_SoundKey.SomethingElse);
        }
        // Nobody skates down a hill, or skis on the ice.
        else if (MM410_SkateArea.CanSkateItem(friend.Item) && slidingAreas.Any(area => area.IsOnTop(character)))
            Correct(WhyNotThat(friend, tellsNow: true) ?? MM410_SoundKey.BladesSink);
        else if (MM410_SlidingArea.CanSlidingItem(friend.Item) && skateArea.dropArea.Holds(character.Node.Position))
            Correct(WhyNotThat(friend, tellsNow: true) ?? MM410_SoundKey.IceIsFlat);
        // Whoever came on foot with a wish that isn't told yet tells it now.
        else if (UntoldWish(friend) is null && (slidingAreas.Any(area => area.IsOnTop(character)) || skateArea.dropArea.Holds(character.Node.Position)))
            SoundLoader.PlayFromKeyIfNonePlaying(MM410_SoundKey.OnFoot);
    }

    protected override void OnUnwanted() => Correct(MM410_SoundKey.SomethingElse);

    /// <summary>What is brought to whoever watches the rink isn't taken by somebody who only skates past.</summary>
    protected override bool Takes(ItemFriend friend, ItemThing item) => !IsForWatcher(item) || (friend.Item != item.item && friend.Area.Contains(MiddleOf(item)));

    protected override void OnLeft(ItemThing item)
    {
        if (!IsForWatcher(item))
            return;
        SoundLoader.PlaySfxFromKey(MM410_SoundKey.mm410_04_object);
        watcher.Node.Get<PlavoOpenWorldReactionObject>()!.PlayReaction();
        Vanish(item);
    }

    private bool IsForWatcher(ItemThing item) => watcher.Node.Get<SkeletonRenderer>()!.Bounds.Contains(MiddleOf(item));

    /// <summary>What is said when somebody has asked for one thing and has got another; null when it isn't so.</summary>
    /// <param name="tellsNow">Whether they have just been put down, and tell at once what they haven't told before. Where that leads to the other place, it counts, too.</param>
    private static string? WhyNotThat(ItemFriend friend, bool tellsNow = false) =>
        (OpenWish(friend) ?? (tellsNow && WantedToSlide(friend) != MM410_SlidingArea.CanSlidingItem(friend.Item) ? UntoldWish(friend) : null)) is not { } guide ? null
        : ((EMM410_ObjectType?)friend.Item?.Type) switch
        {
            EMM410_ObjectType.IceSleigh when guide.wish((int)EMM410_ObjectType.SnowSleigh) => MM410_SoundKey.NotBlueSled,
            EMM410_ObjectType.SnowSleigh when guide.wish((int)EMM410_ObjectType.IceSleigh) => MM410_SoundKey.NotBrownSled,
            _ => MM410_SoundKey.SomethingElse,
        };

    private static PlavoOpenWorldGuideObject? UntoldWish(ItemFriend friend) =>
        friend.Node.Get<PlavoOpenWorldGuideObject>() is { wantsItself: true, GuideState: EGuideState.Dot } guide && !friend.Has(guide) ? guide : null;

    /// <summary>Whoever still has what they wished for may just have been praised for it: not here.</summary>
    private void Correct(string line)
    {
        StopAsking([.. Guides.praise]);
        if (!SoundLoader.IsSaying(line))
            Tell(0, line).Forget();
    }

    /// <summary>The child has done it before it was told to, or meanwhile.</summary>
    private void StopAsking(string[] lines)
    {
        _hints = [];
        if (Array.Exists(lines, SoundLoader.IsSaying))
            SoundLoader.StopNarration();
    }

    /// <summary>Whose wish it was needs no words for it.</summary>
    private static bool WantedToSlide(ItemFriend friend) =>
        friend.Node.Get<PlavoOpenWorldGuideObject>() is { } guide && (guide.wish((int)EMM410_ObjectType.Ski) || guide.wish((int)EMM410_ObjectType.SnowSleigh));

    /// <summary>Lets somebody slide or skate who can do so here, and tells whether they slide.</summary>
    private bool Play(MM410_Character character)
    {
        if (slidingAreas.Any(area => area.Sliding(character)))
            return true;
        if (skateArea.CanSkate(character))
            skateArea.AddCharacter(character);
        else
            skateArea.RemoveCharacter(character);
        return false;
    }

    /// <summary>Where one can slide or skate is said after the praise. Of hints that wait only the newest count.</summary>
    private async Task Tell(float after, params string[] lines)
    {
        _hints = lines;
        await Pause(after);
        foreach (var line in lines)
        {
            await SoundLoader.Quiet(Visit);
            if (_hints != lines || !Interact!.CanInteract)
                return;
            SoundLoader.PlayFromKey(line);
        }
    }
}
