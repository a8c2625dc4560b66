namespace Tovana.Contents.Math.MO502;

/// <summary>Rudov sits opposite the child. All four hands count, three times with thumbs and three times with flags.</summary>
public sealed class MO502Scene : Lecture
{
    private const float TableTop = -140, FriendHeight = 760, FriendY = -310, FriendHandX = 300, FriendHandY = -165, FriendHandSize = 1;
    private const float HandX = 430, HandY = -470, HandSize = 1.35f;

    /// <summary>How many rounds are played with thumbs.</summary>
    private const int Thumbs = 3;

    private static readonly Color s_fur = Color.Rgb(0xA56B4E), s_skin = Color.Rgb(0xFFC83D);

    private static readonly (Backdrop Where, Color Table, int Wanted, int Friend, string Task, string Right, string Cheer, string Why)[] s_rounds =
    [
        (Backdrops.Garden, Colors.Blue, 1, 0, MO502_SoundKey.kr_mo502_ch_ma_01_2, MO502_SoundKey.kr_mo502_ch_ma_05_1, MO502_SoundKey.kr_mo502_ch_ma_07_6, MO502_SoundKey.kr_mo502_na2_13),
        (Backdrops.Beach, Colors.Pink, 3, 2, MO502_SoundKey.kr_mo502_ch_ma_03_1, MO502_SoundKey.kr_mo502_na2_09, MO502_SoundKey.kr_mo502_ch_ma_07_5, MO502_SoundKey.kr_mo502_na2_15),
        (Backdrops.ToyRoom, Colors.Purple, 2, 0, MO502_SoundKey.kr_mo502_ch_ma_02_1, MO502_SoundKey.kr_mo502_ch_ma_05_1, MO502_SoundKey.kr_mo502_ch_ma_07_2, MO502_SoundKey.kr_mo502_na2_17),
        (Backdrops.RaceTrack, Colors.Green, 3, 1, MO502_SoundKey.kr_mo502_ch_ma_03_1, MO502_SoundKey.kr_mo502_na2_09, MO502_SoundKey.kr_mo502_ch_ma_07_6, MO502_SoundKey.kr_mo502_na2_15),
        (Backdrops.SnowField, Colors.Red, 2, 0, MO502_SoundKey.kr_mo502_ch_ma_02_1, MO502_SoundKey.kr_mo502_ch_ma_05_1, MO502_SoundKey.kr_mo502_ch_ma_07_5, MO502_SoundKey.kr_mo502_na2_17),
        (Backdrops.Castle, Colors.Blue, 4, 2, MO502_SoundKey.kr_mo502_ch_ma_04_1, MO502_SoundKey.kr_mo502_na2_09, MO502_SoundKey.kr_mo502_ch_ma_07_2, MO502_SoundKey.kr_mo502_na2_21),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3, 4];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF6D5A6));
        for (var i = 0; i < s_rounds.Length; i++)
            if (i < Thumbs)
                scene.Stage<MO502_StageType1>(stage => stage.charHandGroup = Fill(stage, i));
            else
                scene.Stage<MO502_StageType2>(stage =>
                {
                    Fill(stage, i);
                    stage.isNew = i == Thumbs;
                });
    }

    /// <summary>Puts both players at the table; returns the parent of the friend's hands.</summary>
    private static Node Fill(MO502_Stage stage, int index)
    {
        var (where, table, wanted, friend, task, right, cheer, why) = s_rounds[index];
        var hasFlags = stage is MO502_StageType2;
        where.AddTo(stage.Node);
        (stage.answerCount, stage.characterLHandUp, stage.characterRHandUp) = (wanted, friend > 0, friend > 1);
        (stage.task, stage.right, stage.cheer, stage.explanation) = (task, right, cheer, why);
        stage.character = stage.Node.Figure(Cast.Rudov, new(0, FriendY), height: FriendHeight, order: 10);
        Lips.Of(stage.character)?.HasHandsFree = false;
        // With thumbs it walks in first.
        if (hasFlags)
            stage.LayDownHands();
        stage.Node.AddTabletop(table.Lighter(0.3f), order: 20, TableTop, ShapePattern.Dots);
        var group = new Node("hands of the friend", stage.Node);
        stage.characterHands = [.. new[] { -1, 1 }.Select(side => Hand(group, new(side * FriendHandX, FriendHandY), FriendHandSize, s_fur, s_fur, hasFlags, order: 15))];
        stage.quizHands = [.. new[] { -1, 1 }.Select(side => Hand(stage.Node, new(side * HandX, HandY), HandSize, s_skin, Color.White, hasFlags, order: 30))];
        foreach (var hand in stage.quizHands)
            hand.Node.Area(new(400, 400), new(0, 130));
        foreach (var hand in stage.characterHands)
            hand.Node.Area(new(230, 300), new(0, 130));
        AddBubble(stage, hasFlags ? "triangular-flag" : "thumbs-up");
        stage.clearEffect = stage.Node.Effect(Particles.Clear, order: 60);
        return group;
    }

    private static MO502_Hand Hand(Node parent, Vector2 at, float size, Color skin, Color sleeve, bool hasFlag, int order)
    {
        var figure = parent.Figure(Things.Fist, at, size, order);
        figure.Skeleton.ScaleX = at.X < 0 ? 1 : -1;
        foreach (var part in new[] { "skin", "fingers", "thumb", "fold" })
            figure.Skeleton.FindSlot(part)!.Color = skin;
        figure.Skeleton.FindSlot("sleeve")!.Color = sleeve;
        figure.Skeleton.FindSlot("cloth")!.Color = Colors.Red;
        return figure.Node.Add<MO502_Hand>(hand => (hand.figure, hand.hasFlag) = (figure, hasFlag));
    }

    private static void AddBubble(MO502_Stage stage, string sign)
    {
        stage.bubble = new Node("bubble", stage.Node) { LocalPosition = new(-450, 392, 0) };
        var speech = Things.SpeechBubble(310, 170, tail: 1);
        stage.bubble.Picture(speech, default, order: 40);
        stage.bubbleNumber = stage.bubble.Words("", new(-66, 4), 140, Colors.Ink, order: 41);
        stage.bubble.Picture(Pictures.Get(sign), new(66, 4), 108, order: 41);
    }
}
