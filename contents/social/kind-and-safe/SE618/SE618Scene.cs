using Tovana.Contents.Social.SE618.Scripts;

namespace Tovana.Contents.Social.SE618;

/// <summary>A girl has lost her mum in a shop. She stays, calls, asks the man at the till, and goes with nobody else.</summary>
public class SE618Scene : FriendQuizScene
{
    /// <summary>Where the others stand, and who works there.</summary>
    protected const float Far = -325, HelperAt = 190;

    private const float FarSize = 1.15f, ApronHeight = 150, GrownUp = 0.8f, Old = 0.92f, ParentAt = 300, PasserByAt = 470, ShelfAt = 640;

    /// <summary>Who is lost, who is looked for, who works there, and who only comes by, with a voice that nobody takes for the parent's.</summary>
    protected sealed record People(SkeletonData Child, SkeletonData Parent, SkeletonData Helper, SkeletonData PasserBy, Speaker PasserByVoice);

    protected virtual Backdrop Where => Backdrops.Shop;

    protected virtual People Who => new(Guests.Get("girl"), Guests.Get("mother"), Guests.Get("uncle"), Guests.Get("grandmother"), Speaker.Granny);

    /// <summary>What doesn't help where one should stay, call and ask.</summary>
    protected virtual (StoryPicture Stay, StoryPicture Call, StoryPicture Ask) Mistakes =>
        (StoryPicture.Card(Colors.Blue).Thing(Things.Door(open: 1), 85, 215).Friend(Who.Child, -60, doing: "run"),
        StoryPicture.Card(Colors.Purple).Friend(Who.Child, 0, Mood.Shy).Thing("package", 0, 180, -18),
        StoryPicture.Card(Colors.Pink).Friend(Who.Child, -70, doing: "talk").Thing("teddy bear", 80, 140));

    /// <summary>What else is there, and who doesn't notice.</summary>
    protected virtual void Furnish(Node stage) => stage.Figure(Cast.Rudov, new(ShelfAt, Far + 30), order: 6).State.Set(0, "back", loop: true);

    protected sealed override void Build()
    {
        var (child, parent, helper, passerBy, passerByVoice) = Who;
        var (notStaying, notCalling, notAsking) = Mistakes;
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE3B0));
        scene.Stage<StayStage>(stage =>
        {
            stage.notYet = [(Meet(stage).Node, SE618_SoundKey.later)];
            stage.parent = stage.Node.Figure(parent, new(ParentAt, Far), FarSize, order: 10);
            (stage.mood, stage.cue, stage.story, stage.question, stage.thanks) = (Mood.Surprised, SE618_SoundKey.what, SE618_SoundKey.narr_1, SE618_SoundKey.narr_2, SE618_SoundKey.narr_6);
            stage.OfferBelow(
                (StoryPicture.Card(Colors.Green).Thing("stop sign", 95, 130).Friend(child, -55, doing: "hands_on_hips").ToPicture(), SE618_SoundKey.narr_3, ""),
                (notStaying.ToPicture(), SE618_SoundKey.narr_4, SE618_SoundKey.narr_5));
        });
        scene.Stage<CallStage>(stage =>
        {
            stage.notYet = [(Meet(stage).Node, SE618_SoundKey.later)];
            (stage.mood, stage.cue, stage.question, stage.thanks) = (Mood.Sad, SE618_SoundKey.sad, SE618_SoundKey.narr_7, SE618_SoundKey.narr_11);
            stage.OfferBelow(
                (StoryPicture.Card(Colors.Yellow).Friend(child, -30, doing: "shout").Thing("speaker high volume", 105, 80, 110).ToPicture(), SE618_SoundKey.narr_8, ""),
                (notCalling.ToPicture(), SE618_SoundKey.narr_9, SE618_SoundKey.narr_10));
        });
        scene.Stage<AskStage>(stage =>
        {
            stage.helper = Meet(stage);
            stage.notYet = [(stage.helper.Node, "")];
            (stage.mood, stage.cue, stage.question, stage.thanks) = (Mood.Sad, SE618_SoundKey.worry, SE618_SoundKey.narr_12, SE618_SoundKey.narr_16);
            stage.OfferBelow(
                (StoryPicture.Card(Colors.Orange).Friend(child, -85, doing: "talk").Friend(helper, 85, doing: "greeting", looksLeft: true, size: GrownUp, dress: PutOnApron).ToPicture(), SE618_SoundKey.narr_13, ""),
                (notAsking.ToPicture(), SE618_SoundKey.narr_14, SE618_SoundKey.narr_15));
        });
        scene.Stage<WaitStage>(stage =>
        {
            stage.notYet = [(Meet(stage).Node, "")];
            stage.passerBy = stage.Node.Figure(passerBy, new(PasserByAt, Far), FarSize, order: 10, looksLeft: true);
            stage.notYet = [.. stage.notYet, (stage.passerBy.Node, "")];
            stage.passerBy.Node.Add<Voice>(voice => voice.speaker = passerByVoice);
            stage.parent = stage.Node.Figure(parent, default, 1.7f, order: 30);
            (stage.mood, stage.cue, stage.question, stage.thanks) = (Mood.Concerned, SE618_SoundKey.fear, SE618_SoundKey.narr_17, SE618_SoundKey.narr_22);
            stage.OfferBelow(
                (StoryPicture.Card(Colors.Green).Friend(child, -80, doing: "refusal").Friend(helper, 85, looksLeft: true, size: GrownUp, dress: PutOnApron).ToPicture(), SE618_SoundKey.narr_18, ""),
                (StoryPicture.Card(Colors.Blue).Friend(passerBy, 75, doing: "walk", size: Old).Friend(child, -75, doing: "walk").ToPicture(), SE618_SoundKey.narr_19, SE618_SoundKey.narr_20));
        });
        scene.CountsOpening();
    }

    /// <summary>The child, and who works there.</summary>
    private SkeletonRenderer Meet(SE618_Stage stage)
    {
        stage.Meet(Where, Who.Child);
        stage.StepBack();
        Furnish(stage.Node);
        var helper = stage.Node.Figure(Who.Helper, new(HelperAt, Far), FarSize, order: 8, looksLeft: true);
        PutOnApron(helper.Skeleton);
        return helper;
    }

    /// <summary>By it one knows who works there.</summary>
    private static void PutOnApron(Skeleton helper) => helper.Put(Fit.Waist, Apron, ApronHeight);

    private static Picture Apron => field ??= Picture.Draw("apron with a badge", 130, 180, static p =>
    {
        var cloth = Colors.Green.Darker(0.12f);
        p.Solid(Shape.Rounded(16, new(-34, 84), new(34, 84), new(42, 22), new(60, 8), new(60, -84), new(-60, -84), new(-60, 8), new(-42, 22)), cloth, 6);
        p.Fill(Craft.Box(0, -30, 66, 44, 10), cloth.Lighter(0.2f));
        p.Solid(Craft.Box(12, 52, 34, 24, 6), Color.White, 4);
        p.Fill(Craft.Box(12, 52, 20, 5, 2), Colors.Ink);
    });
}
