using Tovana.Contents.Social.SE411.Scripts;

namespace Tovana.Contents.Social.SE411;

/// <summary>Rain, heat, cold and darkness: against each there are two things, and both help.</summary>
public sealed class SE411Scene : FriendQuizScene
{
    private const float Width = 340, Height = 300, Tall = 200, Evening = 0.45f, Gloom = 0.62f, BrightenSeconds = 0.7f, Far = -225;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE7A8));
        scene.Stage<SE411_Stage>(static stage =>
        {
            Meet(stage, Backdrops.Park.In(Season.Autumn), Cast.Veziz, SE411_SoundKey.narr_0, SE411_SoundKey.narr_1, SE411_SoundKey.drip, "shiver");
            stage.Node.AddRain();
            stage.mood = Mood.Sad;
            stage.Offer((Thing(Colors.Blue, "umbrella"), SE411_SoundKey.umbrella, SE411_SoundKey.narr_3), (Thing(Colors.Pink, "womans hat"), SE411_SoundKey.hat, SE411_SoundKey.narr_4));
            stage.helps = [static stage => stage.friend.Put(Fit.Behind, Pictures.Get("umbrella"), 430, new(104, 275)), static stage => stage.friend.Wear(Pictures.Get("womans hat"))];
        });
        scene.Stage<SE411_Stage>(static stage =>
        {
            Meet(stage, Backdrops.Lido, Cast.Rudov, SE411_SoundKey.narr_5, SE411_SoundKey.narr_6, SE411_SoundKey.puff, "blow");
            stage.mood = Mood.Tired;
            stage.Offer((Thing(Colors.Green, Things.Fan()), SE411_SoundKey.fan, SE411_SoundKey.narr_7), (Thing(Colors.Purple, "soft ice cream"), SE411_SoundKey.ice, SE411_SoundKey.narr_8));
            stage.helps =
            [
                static stage =>
                {
                    SoundLoader.PlaySfxFromKey(SE411_SoundKey.wind);
                    stage.Node.Picture(Things.Fan(), new(-60, Far + 130), 300, order: 31).Node.PopUp();
                },
                static stage =>
                {
                    SoundLoader.PlaySfxFromKey(SE411_SoundKey.eating);
                    Give(stage, "soft ice cream", 130);
                    stage.friend.State.Set(0, "eat", loop: true);
                },
            ];
        });
        scene.Stage<SE411_Stage>(static stage =>
        {
            Meet(stage, Backdrops.BusStop.In(Season.Winter), Cast.Zoder, SE411_SoundKey.narr_9, SE411_SoundKey.narr_10, SE411_SoundKey.shake, "shiver");
            stage.rest = "shiver";
            stage.Offer((Thing(Colors.Yellow, "scarf"), SE411_SoundKey.scarf, SE411_SoundKey.narr_11), (Thing(Colors.Blue, "hot beverage"), SE411_SoundKey.cocoa, SE411_SoundKey.narr_12));
            stage.helps =
            [
                static stage =>
                {
                    stage.friend.WearScarf(Colors.Red);
                    stage.friend.State.Set(0, "smile", loop: true);
                },
                static stage =>
                {
                    SoundLoader.PlaySfxFromKey(SE411_SoundKey.eating);
                    Give(stage, "hot beverage", 120);
                    stage.friend.State.Set(0, "eat", loop: true);
                },
            ];
        });
        scene.Stage<SE411_Stage>(static stage =>
        {
            Meet(stage, Backdrops.Bedroom, Cast.Ziri, SE411_SoundKey.narr_13, SE411_SoundKey.narr_14, SE411_SoundKey.oh, "surprise");
            var room = stage.Node.Find<Panorama>()!.FadesInto(Daytime.Night);
            room.Dusk = 1;
            var teddy = stage.Node.Picture(Pictures.Get("teddy bear"), new(70, Far + 20), 190, order: 8);
            teddy.Color = Color.Rgb(0x2B2F55);
            stage.notYet = [(teddy.Node, SE411_SoundKey.Unseen)];
            var dark = stage.Node.Picture(Things.Darkness(), default, order: 9);
            dark.Color = Color.White.WithAlpha(Gloom);
            stage.mood = Mood.Afraid;
            stage.Offer((Thing(Colors.Purple, "flashlight"), SE411_SoundKey.torch, SE411_SoundKey.narr_15), (Thing(Colors.Blue, Things.Lamp()), SE411_SoundKey.lamp, SE411_SoundKey.narr_16));
            stage.helps =
            [
                stage =>
                {
                    Give(stage, "flashlight", 120);
                    Brighten();
                },
                stage =>
                {
                    stage.Node.Picture(Things.Lamp(), new(-150, Far + 120), 330, order: 7).Node.PopUp();
                    Brighten();
                },
            ];

            // Behind the window it stays dark.
            void Brighten()
            {
                SoundLoader.PlaySfxFromKey(SE411_SoundKey.click);
                Tween.Between(1, Evening, BrightenSeconds, share => room.Dusk = share).On(room.Node);
                teddy.ColorTo(Color.White, BrightenSeconds);
                dark.FadeTo(Gloom * Evening * Evening, BrightenSeconds);
            }
        });
        scene.CountsOpening();
    }

    private static void Meet(SE411_Stage stage, Backdrop place, SkeletonData who, string story, string question, string cry, string suffers)
    {
        stage.Meet(place, who);
        (stage.story, stage.question, stage.cry, stage.suffers) = (story, question, cry, suffers);
    }

    private static void Give(SE411_Stage stage, string thing, float height) => stage.friend.Hold(Pictures.Get(thing), height);

    private static Picture Thing(Color ground, string name) => Thing(ground, Pictures.Get(name));

    private static Picture Thing(Color ground, Picture thing) => new StoryPicture(ground, Width, Height).Thing(thing, 0, Tall).ToPicture();
}
