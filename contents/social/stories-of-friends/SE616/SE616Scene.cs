using Tovana.Contents.Social.SE616.Scripts;

namespace Tovana.Contents.Social.SE616;

/// <summary>A kite, a party and a ball: each can make somebody glad, and sad.</summary>
public sealed class SE616Scene : FriendQuizScene
{
    private const float Width = 300, Height = 320, Apart = 322;

    private const float Outside = 1200, GuestsApart = 330, GuestSize = 1.3f;

    private static readonly Vector2 s_middle = new(222, 0);

    private static IEnumerable<Love> Loves =>
    [
        new(Backdrops.Meadow.In(Season.Autumn), Cast.Vezo, "kite", SE616_SoundKey.kr_se616_na_01, SE616_SoundKey.teeth_reply,
            (SE616_SoundKey.kr_se616_na_02, SE616_SoundKey.kr_se616_na_03, SE616_SoundKey.kr_se616_na_04, SE616_SoundKey.whoosh01_01),
            (SE616_SoundKey.kr_se616_na_05, SE616_SoundKey.kr_se616_na_06, SE616_SoundKey.kr_se616_na_07, SE616_SoundKey.whoosh01_02), SE616_SoundKey.kite_free,
            (Card(Colors.Blue).Thing("cloud", -80, 70, 170).Thing("kite", 30, 130, 110), SE616_SoundKey.kite_flies),
            (Card(Colors.Orange).Thing("tree", 0, 230).Thing("kite", 24, 90, 90), SE616_SoundKey.kite_stuck),
            (Card(Colors.Yellow).Thing("toothbrush", 0, 150, 20), SE616_SoundKey.teeth)),
        new(Backdrops.Room, Cast.Vovev, "birthday cake", SE616_SoundKey.kr_se616_na_08, SE616_SoundKey.socks_reply,
            (SE616_SoundKey.kr_se616_na_09, SE616_SoundKey.kr_se616_na_10, SE616_SoundKey.kr_se616_na_11, SE616_SoundKey.kr_com_pk_16_02),
            (SE616_SoundKey.kr_se616_na_12, SE616_SoundKey.kr_se616_na_13, SE616_SoundKey.kr_se616_na_14, SE616_SoundKey.kr_com_pk_29_01), SE616_SoundKey.guests_late,
            (Card(Colors.Pink).Friend(Cast.Bimo, -66, size: 0.8f, dress: static bimo => bimo.Hold(Pictures.Get("wrapped gift"), 90)).Friend(Cast.Dodu, 70, size: 0.8f, looksLeft: true), SE616_SoundKey.guests_come),
            (Card(Colors.Purple).Thing("chair", -84, 130).Thing("unlit birthday cake", 0, 90).Thing("chair", 84, 130), SE616_SoundKey.nobody_comes),
            (Card(Colors.Green).Thing("socks", 0, 150, 10), SE616_SoundKey.socks))
        {
            RepeatsJoy = false,
            Comfort = static vovev =>
            {
                foreach (var (i, guest) in new[] { Cast.Bimo, Cast.Dodu }.Index())
                {
                    var feet = vovev.Node.Position;
                    var own = vovev.Node.Parent!.Figure(guest, new(Outside + (i * GuestsApart), feet.Y), GuestSize, order: 60 + i);
                    if (i == 0)
                        own.Hold(Pictures.Get("unlit birthday cake"), 110);
                    own.Go(feet with { X = feet.X + ((i + 1) * GuestsApart) }, Gait.Run, default).Forget();
                }
            },
        },
        new(Backdrops.Playground, Cast.Dozo, "basketball", SE616_SoundKey.kr_se616_na_15, SE616_SoundKey.tea_reply,
            (SE616_SoundKey.kr_se616_na_16, SE616_SoundKey.kr_se616_na_17, SE616_SoundKey.kr_se616_na_18, SE616_SoundKey.ls403_02_inthebasket_03),
            (SE616_SoundKey.kr_se616_na_19, SE616_SoundKey.kr_se616_na_20, SE616_SoundKey.kr_se616_na_21, SE616_SoundKey.mn401_08_hedgehoghi), SE616_SoundKey.ball_back,
            (Card(Colors.Yellow).Thing(s_crate, 0, 120).Thing("basketball", 0, 80, 140), SE616_SoundKey.ball_in),
            (Card(Colors.Green).Thing(s_pond, 0, 110, 20).Thing("basketball", 10, 80, 72), SE616_SoundKey.ball_floats),
            (Card(Colors.Blue).Thing("teapot", 0, 130, 10), SE616_SoundKey.tea))
        {
            Comfort = static dozo => dozo.Hold(Pictures.Get("basketball"), 110),
        },
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3C8));
        foreach (var love in Loves)
            scene.Stage<SE616_Stage>(stage =>
            {
                stage.Meet(love.Place, love.Who, Pictures.Get(love.Topic));
                stage.Offer(s_middle, Apart, [.. love.Cards.Zip(["", love.Glad.Opposite, love.NeitherReply], static (card, reply) => (card.Picture.ToPicture(), card.Told, reply))]);
                stage.quizItemObjList.ForEach(static item => item.Node.Get<SpriteRenderer>()!.OnPosts());
                (stage.mood, stage.story, stage.neitherReply, stage.relief) = (Mood.Glad, love.Story, love.NeitherReply, love.Relief);
                (stage.comfort, stage.repeatsJoy) = (love.Comfort, love.RepeatsJoy);
                (stage.question, stage.thanks, _, stage.joySound) = love.Glad;
                (stage.sadQuestion, stage.sadAnswer, stage.gladReply, stage.woeSound) = love.Sad;
            });
    }

    /// <summary>A crate without a handle, into which a ball can fall.</summary>
    private static readonly Picture s_crate = Things.Box(Colors.Wood, isOpen: true);

    private static readonly Picture s_pond = Picture.Draw("pond with reeds", 280, 110, static p =>
    {
        foreach (var (x, height) in new[] { (-112f, 66f), (-98, 86), (104, 78), (118, 58) })
            p.Stroke(Shape.Draw(o => o.Move(x, -20).Line(x, height - 40)), Colors.Green.Darker(0.25f), 8);
        p.Solid(Shape.Ellipse(Rect.Around(new(0, -18), new(270, 70))), Color.Rgb(0x5CB8EE), 6);
        p.Fill(Craft.Box(-40, -26, 90, 7, 3), Color.White.WithAlpha(0.6f));
    });

    private static StoryPicture Card(Color ground) => new(ground, Width, Height);

    /// <summary>Something that a friend loves.</summary>
    /// <param name="NeitherReply">Why the last card is wrong.</param>
    /// <param name="Glad">What is asked first: what is said about the right card, and why the opposite one is wrong. Then the same about the sad one.</param>
    /// <param name="Relief">How all is well again.</param>
    /// <param name="Cards">What makes the friend glad, what makes it sad, and what does neither.</param>
    private sealed record Love(Backdrop Place, SkeletonData Who, string Topic, string Story, string NeitherReply,
        (string Ask, string Answer, string Opposite, string Sound) Glad, (string Ask, string Answer, string Opposite, string Sound) Sad, string Relief,
        params (StoryPicture Picture, string Told)[] Cards)
    {
        /// <summary>What is there then.</summary>
        public Action<SkeletonRenderer>? Comfort { get; init; }

        /// <summary>Whether its sound goes with each leap: nobody laughs again and again.</summary>
        public bool RepeatsJoy { get; init; } = true;
    }
}
