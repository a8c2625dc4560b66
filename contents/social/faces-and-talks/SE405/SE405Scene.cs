namespace Tovana.Contents.Social.SE405;

/// <summary>Vezo's teddy lies under the last of three heaps, whichever that is. What is in the way finds its place.</summary>
public sealed class SE405Scene : Lecture
{
    private const int TeddyOrder = 15, FriendOrder = 40, EffectOrder = 60;

    private static readonly Vector2 s_radio = new(-600, -300), s_wing = new(-74, 41);

    protected override void Build()
    {
        var scene = new LectureScene<FennikNormalEntry, SE405_ShareData, StageBase>(Code);
        scene.Entry.isStartBgm = true;
        var (share, world) = (scene.Share, scene.Share.World);
        share.land = Backdrops.Nursery.AddTo(world).FadesInto(Daytime.Evening);
        share.mini = world.Figure(Cast.Vezo, SE405_Corners.FriendAt, 0.75f, FriendOrder);
        share.mini.Feel(Mood.Sad);
        share.teddy = world.Picture(Pictures.TeddyBear, Vector2.Zero, 90, TeddyOrder);
        share.teddy.Node.IsSwitchedOn = false;
        share.plays = [SE405_Corners.Toys(world), SE405_Corners.Shoes(world), SE405_Corners.Clothes(world)];

        Round(SE405_SoundKey.kr_se405_mn_01, SE405_SoundKey.kr_se405_mn_02, 0.3f);
        Round("", SE405_SoundKey.kr_se405_mn_05, 0.65f);
        Round("", SE405_SoundKey.last_heap, 1);
        scene.Stage<SE405_Video>(stage =>
        {
            stage.guests =
            [
                (stage.Node.Figure(Cast.Dozo, new(-1150, -400), 0.8f, FriendOrder), new(-380, -400)),
                (stage.Node.Figure(Cast.Vovev, new(1150, -400), 0.8f, FriendOrder), new(380, -400)),
            ];
            stage.radio = stage.Node.Picture(Pictures.Radio, s_radio, 190, TeddyOrder).Node;
            stage.notes = stage.Node.Effect(Particles.Notes, order: EffectOrder, at: s_radio + new Vector2(0, 90));
            stage.party = stage.Node.Effect(Particles.Confetti, order: EffectOrder);
        });

        void Round(string opening, string question, float dusk) => scene.Stage<SE405_Lobby>(stage =>
        {
            (stage.opening, stage.question, stage.dusk) = (opening, question, dusk);
            stage.charHand = FilmButton.WingFive(stage.Node, Color.Rgb(0xFFD75E), s_wing, FriendOrder - 1);
            stage.clearEffect = stage.Node.Effect(Particles.Burst, order: EffectOrder);
            stage.high5Effect = stage.Node.Effect(Particles.Confetti, order: EffectOrder);
            stage.high5LoopEffect = stage.Node.Effect(Particles.Sparkle, order: EffectOrder, at: s_wing);
        });
    }
}
