namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>Puts friends and things into a landscape, each in one line.</summary>
public static class OpenWorldPieces
{
    /// <summary>Lets a figure be carried about, and do something when it is tapped.</summary>
    public static T Placeable<T>(this SkeletonRenderer figure, Action<T> build, string sound = "", string reaction = "touch") where T : PlavoPlacementObject, new()
    {
        var thing = figure.Node.Add(build);
        figure.Node.Add<PlavoOpenWorldReactionObject>(own => (own.reactionSoundKey, own.reactionAniKey, own.openingAction) = (sound, reaction, true));
        return thing;
    }

    /// <summary>Gives somebody a wish for a thing that the child finds in the tray.</summary>
    /// <param name="friend">Who has it.</param>
    /// <param name="guides">All who have one; their numbers follow from the order.</param>
    /// <param name="line">The key of what is said when the child taps.</param>
    /// <param name="picture">What is wished for.</param>
    /// <param name="wish">Which things from the tray fulfil it, by their types.</param>
    /// <param name="wantsItself">Whether the thing has to be brought to them; else it may stand anywhere.</param>
    public static T Wishes<T>(this T friend, PlavoOpenWorldGuideSystem guides, string line, Picture picture, Func<int, bool> wish, bool wantsItself = false) where T : PlavoPlacementObject =>
        friend.Guided(guides, line, picture, guide => (guide.wish, guide.wantsItself) = (wish, wantsItself));

    /// <summary>Gives somebody a wish that nothing in the tray fulfils.</summary>
    /// <param name="friend">Who has it.</param>
    /// <param name="guides">All who have one; their numbers follow from the order.</param>
    /// <param name="line">The key of what is said when the child taps.</param>
    /// <param name="picture">What is wished for.</param>
    /// <param name="move">What the child does for it; null while it can't.</param>
    public static T Wishes<T>(this T friend, PlavoOpenWorldGuideSystem guides, string line, Picture picture, Func<Move?> move) where T : PlavoPlacementObject =>
        friend.Guided(guides, line, picture, guide => guide.move = move);

    private static T Guided<T>(this T friend, PlavoOpenWorldGuideSystem guides, string line, Picture picture, Action<PlavoOpenWorldGuideObject> build) where T : PlavoPlacementObject
    {
        friend.Node.Get<PlavoOpenWorldReactionObject>()!.answersTaps = false;
        guides.guides.Add(friend.Node.Add<PlavoOpenWorldGuideObject>(guide =>
        {
            guide.guideNarrationKey = line;
            guide.bubble = PlavoOpenWorldGuideBubble.Add(friend.Node, picture);
            build(guide);
        }));
        return friend;
    }
}
