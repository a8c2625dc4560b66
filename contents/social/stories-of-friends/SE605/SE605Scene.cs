using Tovana.Contents.Social.SE605.Scripts;

namespace Tovana.Contents.Social.SE605;

/// <summary>Five sounds, and what they call for.</summary>
public sealed class SE605Scene : FriendQuizScene
{
    private const float SourceAt = 310, LiftAt = 20, Far = -225;

    private static readonly Vector2 s_aside = new(70, 0), s_up = new(0, 45);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF9D0DA));
        scene.Stage<SE605_Intro>(static stage =>
        {
            Backdrops.Meadow.AddTo(stage.Node);
            stage.hero = stage.Node.Figure(Guests.Get("girl"), new(0, -330), 1.7f, order: 10);
        });
        scene.Stage<TummyStage>(static stage =>
        {
            stage.Meet(Backdrops.Orchard, Cast.Rudov);
            stage.drift = s_aside;
            (stage.cue, stage.story, stage.question, stage.thanks) = (SE605_SoundKey.ld402_02_hungry_01, SE605_SoundKey.kr_se605_na_02, SE605_SoundKey.tummy_question, SE605_SoundKey.kr_se605_fch_04);
            stage.OfferBelow(
                (StoryPicture.Card(Colors.Pink).Friend(Cast.Rudov, 0, doing: "greeting", size: 0.85f, dress: static rudov => rudov.Wear(Pictures.Get("top hat"))).ToPicture(), SE605_SoundKey.tummy_hat, SE605_SoundKey.kr_se605_fch_05),
                (StoryPicture.Card(Colors.Green).Friend(Cast.Rudov, 0, doing: "eat", size: 1.15f, dress: static rudov => rudov.Hold(Pictures.Get("red apple"), 110)).ToPicture(), SE605_SoundKey.tummy_eat, ""));
        });
        scene.Stage<HornStage>(static stage =>
        {
            stage.Meet(Backdrops.Street, Cast.Vezo);
            stage.car = stage.Node.Figure(Vehicles.Get("car"), new(SourceAt, -505), 1.1f, order: 60, looksLeft: true);
            (stage.cue, stage.story, stage.question, stage.thanks) = (SE605_SoundKey.ld409_04_horn_03, SE605_SoundKey.kr_se605_na_03, SE605_SoundKey.horn_question, SE605_SoundKey.kr_se605_fch_06);
            stage.Offer(
                (StoryPicture.Card(Colors.Yellow).Thing("stop sign", 95, 130).Friend(Cast.Vezo, -55, doing: "refusal", size: 1.3f).ToPicture(), SE605_SoundKey.horn_wait, ""),
                (StoryPicture.Card(Colors.Blue).Thing("automobile", 80, 130).Friend(Cast.Vezo, -65, Mood.Surprised, "run", size: 1.3f).ToPicture(), SE605_SoundKey.horn_run, SE605_SoundKey.kr_se605_fch_07));
        });
        scene.Stage<BirdStage>(static stage =>
        {
            stage.Meet(Backdrops.Pasture, Cast.Dozo);
            stage.drift = s_up;
            stage.Node.Picture(Pictures.Get("deciduous tree"), new(SourceAt, Far + 200), 540, order: 7);
            stage.bird = stage.Node.Figure(Animals.Get("bird"), new(SourceAt, Far + 430), 0.9f, order: 8);
            (stage.cue, stage.story, stage.question, stage.thanks) = (SE605_SoundKey.mo443_bird_1, SE605_SoundKey.kr_se605_na_04, SE605_SoundKey.bird_question, SE605_SoundKey.kr_se605_fch_08);
            stage.OfferBelow(
                (StoryPicture.Card(Colors.Orange).Friend(Cast.Dozo, 0, doing: "dig", moment: 0.2f, size: 1.1f, looks: new(0, -1)).ToPicture(), SE605_SoundKey.bird_down, SE605_SoundKey.kr_se605_fch_09),
                (StoryPicture.Card(Colors.Blue).Thing("deciduous tree", 95, 260, 20).Thing(Animals.Get("bird").ToPicture(), 92, 70, 150).Friend(Cast.Dozo, -60, looks: new(0.4f, 1), size: 0.85f).ToPicture(), SE605_SoundKey.bird_up, ""));
        });
        scene.Stage<LiftStage>(static stage =>
        {
            stage.Meet(Backdrops.DressingRoom, Cast.Zerodavi);
            stage.lift = Doorway.AddLift(stage.Node, new(LiftAt, Far), 690, order: 5);
            stage.rider = stage.Node.Figure(Cast.Vovev, new(LiftAt, Far), 1.3f, order: 30);
            (stage.cue, stage.story, stage.question) = (SE605_SoundKey.LM401_01_elevatorbell, SE605_SoundKey.kr_se605_na_05, SE605_SoundKey.lift_question);
            stage.OfferBelow(
                (StoryPicture.Card(Colors.Green).Friend(Cast.Zerodavi, -95, Mood.Glad, "give", 0.5f).Friend(Cast.Vovev, 95, doing: "walk").ToPicture(), SE605_SoundKey.lift_wait, ""),
                (StoryPicture.Card(Colors.Purple).Friend(Cast.Zerodavi, -60, doing: "run").Friend(Cast.Vovev, 90, Mood.Surprised).ToPicture(), SE605_SoundKey.lift_push, SE605_SoundKey.kr_se605_fch_11));
        });
        scene.Stage<LaughterStage>(static stage =>
        {
            stage.Meet(Backdrops.Lido.At(Daytime.Evening), Cast.Dodu);
            stage.drift = s_aside;
            stage.others = [stage.Node.Figure(Cast.Bimo, new(SourceAt - 120, Far), 1.2f, order: 8), stage.Node.Figure(Cast.Vezez, new(SourceAt + 160, Far), 1.2f, order: 8)];
            (stage.cue, stage.story, stage.question, stage.thanks) = (SE605_SoundKey.mn401_13_laugh, SE605_SoundKey.kr_se605_na_06, SE605_SoundKey.laugh_question, SE605_SoundKey.kr_se605_fch_12);
            stage.OfferBelow(
                (StoryPicture.Card(Colors.Blue).Friend(Cast.Dodu, 0, doing: "sleep").Thing("crescent moon", 115, 70, 165).ToPicture(), SE605_SoundKey.laugh_sleep, SE605_SoundKey.kr_se605_fch_13),
                (StoryPicture.Card(Colors.Yellow).Friend(Cast.Dodu, -92, Mood.Glad, "smile").Friend(Cast.Bimo, 92, Mood.Glad, "smile", looksLeft: true).ToPicture(), SE605_SoundKey.laugh_join, ""));
        });
    }
}
