using Tovana.Contents.Social.SE404.Scripts;

namespace Tovana.Contents.Social.SE404;

/// <summary>A trampoline, the teacher's cookies and one pair of scissors. Each time the child first finds what helps, and then sees the waiting end.</summary>
public sealed class SE404Scene : FriendQuizScene
{
    private const float FirstAt = 300, Far = -215, OnTheFloor = -300, FarSize = 1.05f, TableTop = 178;

    private static readonly SkeletonData s_girl = Guests.Get("girl"), s_boy = Guests.Get("boy"), s_teacher = Guests.Get("teacher");

    public override IEnumerable<int> Numbers => [1, 2, 3];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC9E4F5));
        scene.Stage<SE404_Stage>(WantToJump);
        scene.Stage<SE404_Ani02>(JumpInTurn);
        scene.Stage<SE404_Stage>(WantCookies);
        scene.Stage<SE404_Ani04>(GetCookies);
        scene.Stage<SE404_Stage>(WantToCut);
        scene.Stage<SE404_Ani06>(CutInTurn);
    }

    private static void WantToJump(SE404_Stage stage)
    {
        stage.Meet(Backdrops.Garden, Cast.Vezez);
        stage.StepBack();
        stage.trampoline = SE404_Trampoline.Add(stage.Node, new(FirstAt, Far), 0.95f, Colors.Orange, order: 8);
        stage.first = stage.Node.Figure(s_girl, stage.trampoline.Mat.AsVector2(), FarSize, order: 10);
        stage.wanted = [stage.trampoline.Node];
        (stage.story, stage.notYet, stage.question, stage.thanks) = (SE404_SoundKey.kr_se404_ch_01, SE404_SoundKey.kr_se404_ch_11_edit, SE404_SoundKey.kr_se404_na_01, SE404_SoundKey.kr_se404_ch_02);
        var trampoline = Things.Trampoline(Colors.Orange);
        stage.OfferBelow(
            (StoryPicture.Card(Colors.Green).Thing(trampoline, -54, 70).Friend(s_girl, -54, Mood.Glad, "stay", up: 72, size: 0.68f).Friend(Cast.Vezez, 100, looksLeft: true, size: 0.72f).ToPicture(), SE404_SoundKey.jump_wait, ""),
            (StoryPicture.Card(Colors.Yellow).Thing(trampoline, 0, 70).Friend(s_girl, -44, Mood.Crying, "stagger", up: 46, size: 0.7f).Friend(Cast.Vezez, 44, Mood.Crying, "stagger", up: 46, size: 0.66f, looksLeft: true).ToPicture(), SE404_SoundKey.jump_together, SE404_SoundKey.kr_se404_na_02));
    }

    private static void JumpInTurn(SE404_Ani02 stage)
    {
        const float Ground = -355, Size = 1.1f;
        Backdrops.Garden.AddTo(stage.Node);
        stage.trampoline = SE404_Trampoline.Add(stage.Node, new(10, Ground), 1, Colors.Orange, order: 8);
        stage.first = stage.Node.Figure(s_girl, stage.trampoline.Mat.AsVector2(), Size, order: 12);
        stage.second = stage.Node.Figure(Cast.Dodu, new(360, Ground), Size, order: 11);
        stage.hero = stage.Node.Figure(Cast.Vezez, new(610, Ground), Size, order: 10);
    }

    private static void WantCookies(SE404_Stage stage)
    {
        stage.Meet(Backdrops.Classroom, Cast.Bimo);
        stage.StepBack();
        stage.first = AtTable(stage.Node, s_teacher, new(FirstAt, OnTheFloor), FarSize);
        stage.wanted = Cookies(stage.Node, new(FirstAt, OnTheFloor), FarSize);
        (stage.cue, stage.story, stage.notYet, stage.question, stage.thanks) =
            (SE404_SoundKey.ld402_02_hungry_01, SE404_SoundKey.kr_se404_ch_05, SE404_SoundKey.kr_se404_fch_01, SE404_SoundKey.cookie_question, SE404_SoundKey.kr_se404_ch_06);
        stage.OfferBelow(
            (StoryPicture.Card(Colors.Pink).Friend(s_boy, 98, size: 0.75f, looksLeft: true).Friend(Cast.Vovev, 4, size: 0.7f, looksLeft: true).Friend(Cast.Bimo, -96, size: 0.7f, looksLeft: true).ToPicture(), SE404_SoundKey.cookie_line, ""),
            (StoryPicture.Card(Colors.Blue).Friend(Cast.Bimo, -76, Mood.Sad, "surprise", size: 0.78f).Friend(Cast.Vovev, 76, Mood.Sad, "surprise", looksLeft: true, size: 0.78f).Thing("cookie", -20, 50, -20).Thing("cookie", 50, 50, -24).Thing("cookie", -80, 50, -26).ToPicture(), SE404_SoundKey.cookie_grab, SE404_SoundKey.kr_se404_na_05));
    }

    private static void GetCookies(SE404_Ani04 stage)
    {
        const float Ground = -330, Size = 1.25f, TableAt = -260;
        Backdrops.Classroom.AddTo(stage.Node);
        stage.teacher = AtTable(stage.Node, s_teacher, new(TableAt, Ground), Size);
        stage.cookies = Cookies(stage.Node, new(TableAt, Ground), Size, count: 5, apart: 62);
        stage.first = stage.Node.Figure(Cast.Vovev, new(130, Ground), Size, order: 14);
        stage.second = stage.Node.Figure(s_boy, new(355, Ground), Size, order: 13);
        stage.hero = stage.Node.Figure(Cast.Bimo, new(580, Ground), Size, order: 12);
        stage.behind = [stage.Node.Figure(Cast.Komi, new(805, Ground), Size, order: 11), stage.Node.Figure(Cast.Dozo, new(1030, Ground), Size, order: 10)];
        stage.others = [(stage.teacher, SE404_SoundKey.not_teacher), (stage.behind[0], SE404_SoundKey.not_komi), (stage.behind[1], SE404_SoundKey.not_dozo)];
    }

    private static void WantToCut(SE404_Stage stage)
    {
        stage.Meet(Backdrops.ToyRoom.At(Daytime.Evening), s_boy);
        stage.StepBack();
        stage.first = AtTable(stage.Node, s_girl, new(FirstAt, OnTheFloor), FarSize);
        SE404_PaperStar.Add(stage.Node, new(FirstAt, OnTheFloor + (TableTop * FarSize)), Colors.Pink, order: 20).Node.LocalScale = new(0.45f);
        stage.wanted = [stage.Node.Picture(Pictures.Get("scissors"), new(FirstAt + 90, OnTheFloor + (TableTop * FarSize) + 10), 110, order: 21).Node];
        (stage.story, stage.notYet, stage.question, stage.thanks) = (SE404_SoundKey.kr_se404_ch_08, SE404_SoundKey.kr_se404_fch_03, SE404_SoundKey.scissors_question, SE404_SoundKey.kr_se404_ch_09);
        stage.OfferBelow(
            (StoryPicture.Card(Colors.Purple).Friend(s_boy, -75, Mood.Glad).Thing(Things.Piece(Form.Star, Colors.Yellow, 140), 78, 140, 30).Thing("pencil", 118, 80, 118).ToPicture(), SE404_SoundKey.scissors_draw, ""),
            (StoryPicture.Card(Colors.Orange).Friend(s_boy, 0, doing: "eat", dress: static boy => boy.Hold(Pictures.Get("page facing up"), 120)).ToPicture(), SE404_SoundKey.scissors_teeth, SE404_SoundKey.kr_se404_na_08));
    }

    private static void CutInTurn(SE404_Ani06 stage)
    {
        const float Apart = 330, Feet = -130, Size = 1.6f, PaperAt = -310;
        Backdrops.ToyRoom.At(Daytime.Evening).AddTo(stage.Node);
        stage.girl = stage.Node.Figure(s_girl, new(-Apart, Feet), Size, order: 5);
        stage.hero = stage.Node.Figure(s_boy, new(Apart, Feet), Size, order: 5);
        stage.others = [(stage.girl, SE404_SoundKey.star_girl)];
        stage.Node.AddTabletop(Colors.Wood, order: 10);
        stage.girlsStar = SE404_PaperStar.Add(stage.Node, new(-Apart, PaperAt), Colors.Pink, order: 20);
        stage.boysStar = SE404_PaperStar.Add(stage.Node, new(Apart, PaperAt), Colors.Yellow, order: 20);
        stage.scissors = stage.Node.Picture(Pictures.Get("scissors"), new(-60, PaperAt), 170, order: 40).Node;
        stage.pencil = stage.Node.Picture(Pictures.Get("pencil"), new(Apart + 190, PaperAt), 120, order: 40).Node;
    }

    /// <summary>Somebody who stands behind a round table.</summary>
    private static SkeletonRenderer AtTable(Node parent, SkeletonData who, Vector2 feet, float size)
    {
        var table = Things.Table(Colors.Orange);
        parent.Picture(table, feet + new Vector2(0, table.Size.Y / 2 * size), table.Size.Y * size, order: 7);
        return parent.Figure(who, feet + new Vector2(0, 40 * size), size, order: 5);
    }

    /// <summary>On the table, side by side.</summary>
    private static Node[] Cookies(Node parent, Vector2 feet, float size, int count = 3, float apart = 110) =>
        [.. Arrange.Row(count, apart * size).Select(spot => parent.Picture(Pictures.Get("cookie"), feet + spot + new Vector2(0, TableTop * size), SE404_Ani04.CookieHeight, order: 8).Node)];
}
