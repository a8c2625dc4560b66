namespace Tovana.Contents.Social.SE422;

/// <summary>An escalator, a lift, a street and a park: the child finds who is careful there, and then all are.</summary>
public sealed class SE422Scene : Lecture
{
    private const float Size = 1, Floor = -400, Sidewalk = -290, ThingHeight = 120, ScooterHeight = 190, RiseSeconds = 1, LowCamera = -180;
    private const float EndSeconds = 2.4f, Away = 1700, DoorAt = 205, DoorWidth = 408, RideSeconds = 1.8f, StepsAside = 160, VezoSize = 1.2f, TellerSize = 1.2f, Below = -1080, Outside = 1250;
    private const int Order = 20;

    /// <summary>How far the escalator goes in the end, and where the lift has its buttons.</summary>
    private static readonly Vector2 s_ride = new(200, 84), s_buttons = new(690, 64);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC5E3F6));
        scene.Stage<SE422_Stage>(Escalator);
        scene.Stage<SE422_Stage>(Lift);
        scene.Stage<SE422_Stage>(Street);
        scene.Stage<SE422_Stage>(Park);
    }

    private static void Escalator(SE422_Stage stage)
    {
        Backdrops.Shop.AddTo(stage.Node);
        var steps = stage.Node.Picture(s_escalator, default, s_escalator.Size.Y, Order - 5).Node;
        stage.Node.Picture(s_handrail, default, s_handrail.Size.Y, Order - 1);
        var vezo = stage.Node.Figure(Cast.Vezo, OnSteps(0) + new Vector2(0, 118), VezoSize, Order + 6);
        stage.AddCareful(stage.Node.Figure(Cast.Dodu, OnSteps(-430), Size, Order), "hold_on", SE422_SoundKey.dodu_0);
        stage.Add(vezo, "sit", SE422_SoundKey.vezo_0, "hold_on", () =>
        {
            vezo.SortingOrder = Order;
            vezo.Node.MoveTo(OnSteps(0), 0.4f);
        });
        stage.AddCareful(stage.Node.Figure(Guests.Get("girl"), OnSteps(430), Size, Order), "hold_on", SE422_SoundKey.girl_0);
        (stage.intro, stage.question, stage.recap) = (SE422_SoundKey.intro_0, SE422_SoundKey.kr_se422_na1_01, SE422_SoundKey.kr_se422_bi_01);
        LetBimoTell(stage, 480);
        stage.opening = async () =>
        {
            SoundLoader.PlaySfxFromKey(SE422_SoundKey.hum);
            var camera = Game.Current.Screen.MainCamera!.Node;
            var there = camera.Position;
            camera.Position = there + new Vector3(0, LowCamera, 0);
            await camera.MoveTo(there, RiseSeconds).Finished(stage.Now);
        };
        stage.ending = () =>
        {
            SoundLoader.PlaySfxFromKey(SE422_SoundKey.hum);
            return Task.WhenAll(stage.choices.Append(steps).Select(node => node.MoveBy(s_ride, EndSeconds).Finished(stage.Now)));
        };
    }

    private static void Lift(SE422_Stage stage)
    {
        Backdrops.EmptyRoom.AddTo(stage.Node);
        stage.Node.Picture(s_lift, default, s_lift.Size.Y, Order - 10);
        var doors = new[] { -1, 1 }.Select(side => (Node: stage.Node.Picture(s_door, new(side * DoorAt, 40), order: Order - 8).Node, Side: side)).ToArray();
        var lit = stage.Node.Picture(s_lit, s_buttons, order: Order - 7).Node;
        SkeletonRenderer Stand(SkeletonData who, float x, float y = Floor) => stage.Node.Figure(who, new(x, y), Size, Order);
        var rudov = Stand(Cast.Rudov, -300);
        stage.Add(rudov, "hammer", SE422_SoundKey.rudov_1, "idle", () => rudov.Node.MoveBy(new(-StepsAside, 0), RiseSeconds));
        stage.AddCareful(Stand(Cast.Bimo, -620), "idle", SE422_SoundKey.bimo_1);
        stage.Add(Stand(Cast.Komi, 210), "jump", SE422_SoundKey.komi_1, "idle");
        stage.AddCareful(Stand(Cast.Ziri, 420), "idle", SE422_SoundKey.ziri_1);
        stage.Add(Stand(Cast.Vezez, 625), "greeting", SE422_SoundKey.vezez_1, "idle", () => lit.IsSwitchedOn = false);
        (stage.intro, stage.question, stage.recap) = (SE422_SoundKey.intro_1, SE422_SoundKey.ask_1, SE422_SoundKey.kr_se422_bi_02);
        stage.opening = () =>
        {
            // They are heard while it is told.
            MakeNoise(stage.Now).Forget();
            return Task.CompletedTask;
        };
        stage.ending = async () =>
        {
            await Wait.Seconds(RideSeconds, stage.Now);
            SoundLoader.PlaySfxFromKey(SE422_SoundKey.ding);
            foreach (var (door, side) in doors)
            {
                door.MoveBy(new(side * DoorWidth * 0.46f, 0), RiseSeconds);
                door.ScaleTo(new Vector3(0.08f, 1, 1), RiseSeconds);
            }
        };
    }

    /// <summary>One knocks twice, another one presses three buttons.</summary>
    private static async Task MakeNoise(CancellationToken now)
    {
        foreach (var (sound, times, pause) in new[] { (SE422_SoundKey.c0562_knock_4_1, 2, 0.8f), (SE422_SoundKey.t0002_02_touch, 3, 0.3f) })
        {
            for (var i = 0; i < times; i++)
            {
                SoundLoader.PlaySfxFromKey(sound);
                await Wait.Seconds(pause, now);
            }
        }
    }

    private static void Street(SE422_Stage stage)
    {
        Backdrops.Street.WithRoad.AddTo(stage.Node);
        SkeletonRenderer Stand(SkeletonData who, float x, float y = Sidewalk) => stage.Node.Figure(who, new(x, y), Size, Order);
        var ball = stage.Node.Picture(Pictures.Get("soccer ball"), new(-40, Sidewalk - 130), 80, Order + 5).Node;
        stage.Leave(ball, SE422_SoundKey.ball_2);
        stage.AddCareful(Stand(Cast.Vovev, -560), "curious", SE422_SoundKey.vovev_2);
        var boy = Stand(Guests.Get("boy"), -220, Sidewalk - 40);
        stage.Add(boy, "run", SE422_SoundKey.boy_2, "idle", () =>
        {
            boy.Node.MoveBy(new(0, 40), 0.4f);
            ball.MoveTo(new Vector2(-100, Sidewalk + 40), 0.6f);
        });
        var zoder = Stand(Cast.Zoder, 125);
        zoder.Hold(Pictures.Get("mobile phone"), ThingHeight);
        stage.Add(zoder, "walk", SE422_SoundKey.zoder_2, "curious", () => zoder.Hold(null));
        stage.AddCareful(Stand(Cast.Dozo, 605), "curious", SE422_SoundKey.dozo_2);
        (stage.intro, stage.question, stage.recap) = (SE422_SoundKey.intro_2, SE422_SoundKey.ask_2, SE422_SoundKey.kr_se422_bi_05);
        // He stays off the road.
        var bimo = stage.teller = Stand(Cast.Bimo, Outside);
        stage.opening = () =>
        {
            SoundLoader.PlaySfxFromKey(SE422_SoundKey.mn608_11_horn);
            return Task.CompletedTask;
        };
        stage.ending = () =>
        {
            foreach (var friend in stage.choices)
                friend.Get<SkeletonRenderer>()!.State.Set(0, "curious", loop: true);
            return bimo.Go(new(365, Sidewalk, 0), Gait.Run, stage.Now);
        };
    }

    private static void Park(SE422_Stage stage)
    {
        Backdrops.Park.AddTo(stage.Node);
        SkeletonRenderer Ride(SkeletonData who, float x)
        {
            var rider = stage.Node.Figure(who, new(x, Floor + 30), Size, Order);
            rider.Node.Picture(Pictures.Get("kick scooter"), new(20, 62), ScooterHeight, Order + 1);
            return rider;
        }
        var (zerodavi, vuda, veziz) = (Ride(Cast.Zerodavi, -540), Ride(Cast.Vuda, 190), Ride(Cast.Veziz, -180));
        veziz.Wear(Things.Helmet());
        stage.Add(zerodavi, "idle", SE422_SoundKey.zerodavi_3, "smile", () => zerodavi.Wear(Things.Helmet()));
        stage.AddCareful(veziz, "idle", SE422_SoundKey.veziz_3);
        stage.Add(vuda, "idle", SE422_SoundKey.vuda_3, "smile", () => vuda.Wear(Things.Helmet()));
        stage.AddCareful(stage.Node.Figure(Cast.Dodu, new(550, Floor + 40), Size, Order - 1), "walk", SE422_SoundKey.dodu_3);
        Node[] riders = [zerodavi.Node, vuda.Node, veziz.Node];
        foreach (var rider in riders)
            rider.LocalPosition -= new Vector3(Away, 0, 0);
        (stage.intro, stage.question, stage.recap) = (SE422_SoundKey.intro_3, SE422_SoundKey.ask_3, SE422_SoundKey.kr_se422_bi_07);
        LetBimoTell(stage, 820);
        stage.opening = () =>
        {
            SoundLoader.PlaySfxFromKey(SE422_SoundKey.wheels);
            return Task.WhenAll(riders.Select(rider => rider.MoveBy(new(Away, 0), EndSeconds / 2).Ease(Ease.OutQuad).Finished(stage.Now)));
        };
        stage.ending = () =>
        {
            SoundLoader.PlaySfxFromKey(SE422_SoundKey.wheels);
            return Task.WhenAll(riders.Select(rider => RideRound(rider, stage.Now)));
        };
    }

    /// <summary>Out at the right, in again at the left, and back to where it was.</summary>
    private static async Task RideRound(Node rider, CancellationToken now)
    {
        var home = rider.Position;
        await rider.MoveTo(home with { X = home.X + Away }, EndSeconds / 2).Ease(Ease.InQuad).Finished(now);
        rider.Position = home with { X = home.X - Away };
        await rider.MoveTo(home, EndSeconds / 2).Ease(Ease.OutQuad).Finished(now);
    }

    /// <param name="x">Where nobody stands behind him.</param>
    private static void LetBimoTell(SE422_Stage stage, float x = 0) => stage.teller = stage.Node.Figure(Cast.Bimo, new(x, Below), TellerSize, Order + 20);

    /// <summary>Where one stands on the escalator.</summary>
    private static Vector2 OnSteps(float x) => new(x, (x * 0.42f) - 190);

    private static readonly Picture
        s_escalator = Picture.Draw("escalator", 2400, 1400, static p =>
        {
            p.Fill(Shape.Draw(static o => o.Move(-1200, OnSteps(-1200).Y - 20).Line(1200, OnSteps(1200).Y - 20).Line(1200, OnSteps(1200).Y - 190).Line(-1200, OnSteps(-1200).Y - 190).Close()), Color.Rgb(0x6F7D95));
            for (var x = -1180f; x < 1200; x += 84)
                p.Solid(Craft.Box(x, OnSteps(x).Y - 22, 92, 44, 5), Color.Rgb(0xA9B4C7), 5);
        }),
        s_handrail = Picture.Draw("handrail", 2400, 1080, static p =>
        {
            for (var x = -1100f; x < 1200; x += 215)
                p.Stroke(Shape.Draw(o => o.Move(x, OnSteps(x).Y - 40).Line(x, OnSteps(x).Y + 120)), Color.Rgb(0x8FA3BD, 0.8f), 12);
            p.Stroke(Shape.Draw(static o => o.Move(-1200, OnSteps(-1200).Y + 130).Line(1200, OnSteps(1200).Y + 130)), Color.Rgb(0x2E3A52), 34);
        }),
        s_lift = Picture.Draw("inside of a lift", 2400, 1080, static p =>
        {
            var steel = Color.Rgb(0xC3CCD9);
            p.Fill(Craft.Box(0, 60, 2400, 960), steel);
            p.Fill(Craft.Box(0, -460, 2400, 180), Color.Rgb(0x8D7A66));
            // Outside is a bright hall.
            p.Fill(Craft.Box(0, 40, 2 * DoorWidth, 820), Color.Rgb(0xFFE9B8));
            p.Fill(Craft.Box(0, -320, 2 * DoorWidth, 100), Color.Rgb(0xD9B98A));
            p.Solid(Craft.Box(0, 490, 430, 60, 12), Color.Rgb(0x2E3A52), 6);
            p.Solid(Craft.Box(690, 60, 150, 360, 20), steel.Darker(0.15f), 8);
            for (var i = 0; i < 8; i++)
                p.Solid(Shape.Circle(s_buttons + Button(i), 22), i == 2 ? Colors.Yellow : Color.White, 4);
        }),
        s_door = Picture.Draw("door of a lift", DoorWidth, 820, static p => p.Solid(Craft.Box(0, 0, DoorWidth - 2, 818, 6), Color.Rgb(0xD2D9E3), 8)),
        s_lit = Picture.Draw("buttons that are all pressed", 120, 320, static p =>
        {
            for (var i = 0; i < 8; i++)
                p.Solid(Shape.Circle(Button(i), 22), Colors.Yellow, 4);
        });

    private static Vector2 Button(int i) => new((i % 2 * 60) - 30, 126 - (i / 2 * 84));
}
