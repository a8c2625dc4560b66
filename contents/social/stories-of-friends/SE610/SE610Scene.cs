using Tovana.Contents.Social.SE610.Scripts;

namespace Tovana.Contents.Social.SE610;

/// <summary>Five friends who are sad, each in another place and for another reason.</summary>
public sealed class SE610Scene : FriendQuizScene
{
    private const float FriendSize = 1.6f, OthersSize = 1.3f, OthersAt = 500, Nearer = 80;

    private static readonly Vector2 s_bubble = new(-262, 345);

    /// <summary>A friend, what it says, and why that doesn't comfort.</summary>
    private sealed record Comforter(SkeletonData Who, string Words, string Reply = "");

    /// <param name="Topic">What the friend thinks of.</param>
    private sealed record Round(Backdrop Place, SkeletonData Friend, Picture Topic, string Story, string Question, Comforter Left, Comforter Right, string Thanks)
    {
        public Mood Mood { get; init; } = Mood.Sad;
        public string Rest { get; init; } = "idle";
        public bool Comes { get; init; }
        public Action<SE610_Stage, float>? Things { get; init; }
    }

    private static Round[] Rounds =>
    [
        new(Backdrops.ToyRoom, Cast.Vezo, Tower, SE610_SoundKey.kr_se610_mn_01, SE610_SoundKey.ask_0,
            new(Cast.Vezez, SE610_SoundKey.kr_se610_po_02, SE610_SoundKey.reply_0), new(Cast.Zerodavi, SE610_SoundKey.kr_se610_pp_02), SE610_SoundKey.kr_se610_mn_02)
        {
            Things = static (stage, ground) =>
            {
                stage.broken = Blocks(stage, (-215, ground - 90, 24), (205, ground - 80, -38), (300, ground - 130, 8));
                (stage.lost, stage.vain) = ([.. stage.broken.Children], SE610_SoundKey.vain_0);
                stage.mended = Blocks(stage, (-255, ground - 110, 0), (-255, ground - 12, 0), (-255, ground + 86, 0));
            },
        },
        new(Backdrops.Beach, Cast.Zerodavi, Pictures.Get("soft ice cream").Tint(Colors.Pink), SE610_SoundKey.kr_se610_pp_01, SE610_SoundKey.ask_1,
            new(Cast.Dozo, SE610_SoundKey.kr_se610_ppi_02), new(Cast.Vezo, SE610_SoundKey.kr_se610_mn_03_1, SE610_SoundKey.reply_1), SE610_SoundKey.kr_se610_pp_04)
        {
            Things = static (stage, ground) =>
            {
                stage.gift = Pictures.Get("soft ice cream").Tint(Colors.Pink);
                var fallen = stage.Node.Picture(stage.gift, new(210, ground - 130), 120, order: 30).Node;
                fallen.LocalAngles = new(0, 0, 150);
                (stage.lost, stage.vain) = ([fallen], SE610_SoundKey.vain_1);
                foreach (var other in stage.quizItemObjList)
                    other.Node.Get<SkeletonRenderer>()!.Hold(stage.gift, SE610_Stage.GiftHeight);
            },
            Comes = true,
        },
        new(Backdrops.AmusementPark, Cast.Vezez, Pictures.Get("balloon"), SE610_SoundKey.kr_se610_po_01, SE610_SoundKey.ask_2,
            new(Cast.Bimo, SE610_SoundKey.kr_se610_bi_02), new(Cast.Dozo, SE610_SoundKey.kr_se610_ppi_03, SE610_SoundKey.reply_2), SE610_SoundKey.kr_se610_po_04)
        {
            Things = static (stage, _) =>
            {
                stage.balloon = stage.Node.Picture(Pictures.Get("balloon"), new(190, 60), 160, order: 5).Node;
                (stage.lost, stage.vain) = ([stage.balloon], SE610_SoundKey.vain_2);
            },
            Comes = true,
        },
        new(Backdrops.Bedroom.At(Daytime.Evening), Cast.Dozo, Pictures.Get("sauropod"), SE610_SoundKey.kr_se610_ppi_01_3, SE610_SoundKey.ask_3,
            new(Cast.Vezez, SE610_SoundKey.kr_se610_po_03, SE610_SoundKey.reply_3), new(Cast.Bimo, SE610_SoundKey.kr_se610_bi_03), SE610_SoundKey.kr_se610_ppi_04)
        {
            Things = static (stage, ground) =>
            {
                stage.gift = Pictures.Get("sauropod");
                // Only an ear looks out behind Bimo, who will find it.
                stage.hidden = stage.Node.Picture(stage.gift, Beside(stage.quizItemObjList[1].Node, 62, ground + 60), SE610_Stage.GiftHeight, order: 5).Node;
            },
            Comes = true,
        },
        new(Backdrops.SnowField, Cast.Bimo, Pictures.Get("adhesive bandage"), SE610_SoundKey.kr_se610_bi_01, SE610_SoundKey.ask_4,
            new(Cast.Zerodavi, SE610_SoundKey.kr_se610_pp_03), new(Cast.Vezo, SE610_SoundKey.kr_se610_mn_04_1, SE610_SoundKey.reply_4), SE610_SoundKey.kr_se610_bi_04)
        {
            Mood = Mood.Crying,
            Rest = "sit",
            Things = static (stage, ground) =>
            {
                var owner = stage.quizItemObjList[1].Node;
                stage.Node.Picture(Pictures.Get("sled"), Beside(owner, 120, ground + 10), 260, order: 15);
                // Whoever takes her sled has chosen her.
                owner.Area(new(240, 160), new(MathF.CopySign(120, owner.LocalPosition.X), -35));
            },
            Comes = true,
        },
    ];

    private static Picture Tower => Picture.Draw("tower of blocks", 100, 300, static p =>
    {
        for (var i = 0; i < 3; i++)
            p.Draw(Things.Piece(Form.Square, Colors.Eight[i * 2], 100), Rect.Around(new(0, (i - 1) * 98), new(100)));
    });

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3D0));
        foreach (var round in Rounds)
            scene.Stage<SE610_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                var ground = round.Place.Where(Place.Ground).Bottom;
                stage.friend = stage.Node.Figure(round.Friend, new(0, ground - Nearer), FriendSize, order: 20);
                (stage.mood, stage.rest, stage.comes) = (round.Mood, round.Rest, round.Comes);
                var side = Game.Current.Random.Chance(0.5f) ? OthersAt : -OthersAt;
                Offer(stage, round.Left, new(-side, ground));
                Offer(stage, round.Right, new(side, ground));
                (stage.story, stage.question, stage.thanks) = (round.Story, round.Question, round.Thanks);
                stage.bubble = stage.Node.Picture(round.Topic.On(Things.ThoughtBubble(250, 190, tail: 1), new(130)), s_bubble, order: 30).Node;
                round.Things?.Invoke(stage, ground);
            });
    }

    /// <summary>A place at the outer side of somebody.</summary>
    private static Vector2 Beside(Node friend, float apart, float y) => new(friend.LocalPosition.X + MathF.CopySign(apart, friend.LocalPosition.X), y);

    private static void Offer(SE610_Stage stage, Comforter friend, Vector2 feet)
    {
        var figure = stage.Node.Figure(friend.Who, feet, OthersSize, order: 10);
        var area = figure.LocalBounds;
        figure.Node.Area(new(area.Width, area.Height), new(0, area.Height / 2));
        stage.Offer(figure.Node, friend.Words, friend.Reply);
    }

    private static Node Blocks(SE610_Stage stage, params ReadOnlySpan<(float X, float Y, float Turn)> places)
    {
        var blocks = new Node("blocks", stage.Node);
        for (var i = 0; i < places.Length; i++)
            blocks.Picture(Things.Piece(Form.Square, Colors.Eight[i * 2], 100), new(places[i].X, places[i].Y), 100, order: 30).Node.LocalAngles = new(0, 0, places[i].Turn);
        return blocks;
    }
}
