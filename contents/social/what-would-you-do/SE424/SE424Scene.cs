namespace Tovana.Contents.Social.SE424;

/// <summary>Six places where somebody can't do it alone, and others can. Dodu asks, and lends a hand.</summary>
public sealed class SE424Scene : Lecture
{
    private const float Size = 1, Floor = -300, HeroFeet = -365, HeroAt = -610, ThingHeight = 120, BoxHeight = 170, CapHeight = 70, StoolHeight = 140, BlockHeight = 80;
    private const int Order = 20;

    private static readonly Vector2 s_underBench = new(-430, -245);

    private static readonly Picture s_cutting = Picture.Draw("scissors in a sheet of paper", 260, 200, static p =>
    {
        p.Draw(Pictures.Get("page facing up"), Rect.Around(new(-30, 0), new(200)));
        p.Draw(Pictures.Get("scissors"), Rect.Around(new(60, -20), new(140)));
    });

    protected override void Build()
    {
        var (girl, boy) = (Guests.Get("girl"), Guests.Get("boy"));
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges<SectionStageGroup>(Color.Rgb(0xFFF694));
        scene.Stage<SE424_Hello>(static stage =>
        {
            Backdrops.Playground.AddTo(stage.Node);
            stage.hero = stage.Node.Figure(Cast.Dodu, new(0, -330), 1.6f, Order);
        });
        Ask(scene, Backdrops.Playground, SE424_SoundKey.kr_se424_na1_02, SE424_SoundKey.kr_se424_na1_05, SE424_SoundKey.ouch, (stage, at) =>
        {
            stage.AddWanted(Stand(stage, Cast.Vovev, at[0]), Mood.Sad, "sit", SE424_SoundKey.vovev_1, "smile");
            var player = Stand(stage, Cast.Komi, at[1]);
            player.Hold(Pictures.Get("volleyball"), ThingHeight);
            stage.Add(player, "smile", SE424_SoundKey.komi_1);
            stage.cheer = SE424_SoundKey.giggle;
            var shoe = Stand(stage, boy, at[2]);
            shoe.Hold(Pictures.Get("running shoe"), ThingHeight);
            stage.AddWanted(shoe, Mood.Sad, "idle", SE424_SoundKey.boy_1, "smile", () => shoe.Hold(null));
        });
        Ask(scene, Backdrops.Classroom, SE424_SoundKey.kr_se424_na1_06, SE424_SoundKey.kr_se424_na1_08, "", (stage, at) =>
        {
            var eater = Stand(stage, Cast.Rudov, at[0]);
            eater.Hold(Pictures.Get("sandwich"), ThingHeight);
            stage.Add(eater, "eat", SE424_SoundKey.rudov_2);
            var hungry = Stand(stage, girl, at[1]);
            hungry.Hold(Things.Box(Colors.Pink), ThingHeight);
            stage.AddWanted(hungry, Mood.Sad, "tug", SE424_SoundKey.girl_2, "eat", () =>
            {
                SoundLoader.PlaySfxFromKey(SE424_SoundKey.ld401_02_eat);
                hungry.Hold(Pictures.Get("red apple"), ThingHeight);
            });
            var other = Stand(stage, Cast.Ziri, at[2]);
            other.Hold(Pictures.Get("banana"), ThingHeight);
            stage.Add(other, "eat", SE424_SoundKey.ziri_2);
        });
        Ask(scene, Backdrops.EmptyRoom, SE424_SoundKey.kr_se424_na1_09, SE424_SoundKey.kr_se424_na1_11, SE424_SoundKey.giggle, (stage, at) =>
        {
            var reader = Stand(stage, Cast.Bimo, at[0]);
            reader.Hold(Pictures.Get("open book"), ThingHeight);
            stage.Add(reader, "idle", SE424_SoundKey.bimo_3);
            var small = Stand(stage, Cast.Vezo, at[1]);
            stage.stool = stage.Node.Picture(Things.StepStool(Colors.Green), new(0, HeroFeet + (StoolHeight / 2)), StoolHeight, Order + 9).Node;
            stage.stool.IsSwitchedOn = false;
            var teddy = stage.Node.Picture(Pictures.Get("teddy bear"), new(at[1], 232 + 65), 130, Order - 5).Node;
            stage.AddWanted(small, Mood.Sad, "jump", SE424_SoundKey.vezo_3, "smile", () =>
            {
                teddy.IsSwitchedOn = false;
                small.Hold(Pictures.Get("teddy bear"), ThingHeight);
            });
            var builder = Stand(stage, Cast.Zoder, at[2]);
            builder.Hold(Things.Piece(Form.Square, Colors.Green), BlockHeight);
            foreach (var (i, color) in new[] { Colors.Red, Colors.Yellow, Colors.Blue }.Index())
                stage.Node.Picture(Things.Piece(Form.Square, color), new(at[2] - 195, Floor + ((i + 0.5f) * BlockHeight)), BlockHeight, Order + 1);
            stage.Add(builder, "idle", SE424_SoundKey.zoder_3);
        });
        Ask(scene, Backdrops.BusStop.In(Season.Winter), SE424_SoundKey.kr_se424_na1_12, SE424_SoundKey.kr_se424_na1_13, "", (stage, at) =>
        {
            var warm = Stand(stage, Cast.Vezez, at[0]);
            warm.WearScarf(Colors.Red);
            stage.Add(warm, "idle", SE424_SoundKey.vezez_4);
            var ready = Stand(stage, Cast.Veziz, at[1]);
            ready.Wear(Pictures.Get("top hat"));
            stage.Add(ready, "smile", SE424_SoundKey.veziz_4);
            var cold = Stand(stage, Cast.Vuda, at[2]);
            stage.opening = () => Wait.Seconds(cold.Call(Cry.OhNo), stage.Now);
            var lost = stage.Node.Picture(Pictures.Get("billed cap"), s_underBench, CapHeight, Order - 5).Node;
            stage.AddWanted(cold, Mood.Sad, "shiver", SE424_SoundKey.vuda_4, "smile", () =>
            {
                lost.IsSwitchedOn = false;
                cold.Wear(Pictures.Get("billed cap"));
            });
        });
        Ask(scene, Backdrops.Street, SE424_SoundKey.kr_se424_na1_14, SE424_SoundKey.kr_se424_na1_15, "", (stage, at) =>
        {
            stage.opening = () =>
            {
                Stamp(stage.Now).Forget();
                return Task.CompletedTask;
            };
            foreach (var (who, x, line) in new[] { (Cast.Rudov, at[0], SE424_SoundKey.rudov_5), (Cast.Dozo, at[1], SE424_SoundKey.dozo_5) })
            {
                var carrier = Stand(stage, who, x);
                carrier.Hold(Pictures.Get("package"), BoxHeight);
                stage.AddWanted(carrier, Mood.Sad, "stagger", line, "smile", () =>
                {
                    carrier.Hold(null);
                    stage.hero.Hold(Pictures.Get("package"), BoxHeight);
                });
            }
            var light = Stand(stage, Cast.Vovev, at[2]);
            light.Hold(Pictures.Get("package"), 80);
            stage.Add(light, "smile", SE424_SoundKey.vovev_5);
        });
        Ask(scene, Backdrops.Garden, SE424_SoundKey.kr_se424_na1_16a, SE424_SoundKey.kr_se424_na1_16, SE424_SoundKey.snip, (stage, at) =>
        {
            foreach (var (who, x, line) in new[] { (Cast.Zerodavi, at[0], SE424_SoundKey.zerodavi_6), (Cast.Komi, at[2], SE424_SoundKey.komi_6) })
            {
                var cutter = Stand(stage, who, x);
                cutter.Hold(s_cutting, ThingHeight);
                stage.AddWanted(cutter, Mood.Sad, "tug", line, "smile", () =>
                {
                    SoundLoader.PlaySfxFromKey(SE424_SoundKey.snip);
                    cutter.Hold(Pictures.Get("star"), ThingHeight);
                });
            }
            var finished = Stand(stage, girl, at[1]);
            finished.Hold(Pictures.Get("star"), ThingHeight);
            stage.Add(finished, "smile", SE424_SoundKey.girl_6);
        });
    }

    /// <param name="sound">What is heard at first.</param>
    /// <param name="people">Gets three places, which are others in every play.</param>
    private static void Ask(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop place, string question, string recap, string sound, Action<SE424_Stage, float[]> people) =>
        scene.Stage<SE424_Stage>(stage =>
        {
            place.AddTo(stage.Node);
            stage.hero = stage.Node.Figure(Cast.Dodu, new(HeroAt, HeroFeet), Size, Order + 10);
            (stage.question, stage.recap) = (question, recap);
            stage.opening = () =>
            {
                SoundLoader.PlaySfxFromKey(sound);
                return Task.CompletedTask;
            };
            float[] places = [-260, 140, 540];
            places.ExListShuffle();
            people(stage, places);
        });

    /// <summary>They are heard walking as long as it is asked who needs a hand.</summary>
    private static async Task Stamp(CancellationToken now)
    {
        do
            await Wait.Seconds(SoundLoader.PlaySfxFromKey(SE424_SoundKey.stamp), now);
        while (SoundLoader.IsSaying(SE424_SoundKey.kr_se424_na1_14));
    }

    private static SkeletonRenderer Stand(SE424_Stage stage, SkeletonData who, float x) => stage.Node.Figure(who, new(x, Floor), Size, Order);
}
