namespace Tovana.Contents.Logic.LS408;

/// <summary>A magic show: a picture on a table, and the pieces that fall out of it.</summary>
[SoundsOf(typeof(Jigsaw))]
public sealed class LS408Scene : Lecture
{
    private const float TableTop = -195, BubbleSize = 0.36f;

    private static readonly Vector2 s_picture = new(150, 110), s_pieces = new(0, -365), s_hero = new(-520, -300), s_bubble = new(-475, 310);

    private static readonly (Picture Picture, int Columns, int Rows, int[] Loose, string Spell, string Task, string Thanks)[] s_rounds =
    [
        (Paintings.Unicorn, 2, 2, [3, 0], LS408_SoundKey.ls408_rainbow, LS408_SoundKey.ls408_kr_l_2na_06, LS408_SoundKey.ls408_thanks1),
        (Paintings.Whale, 3, 2, [5, 0, 2], LS408_SoundKey.ls408_sea, LS408_SoundKey.ls408_three, LS408_SoundKey.ls408_thanks2),
        (Paintings.Dinosaurs, 3, 2, [1, 3, 2], LS408_SoundKey.ls408_dinosaurs, LS408_SoundKey.ls408_look, LS408_SoundKey.ls408_thanks3),
        (Paintings.Rocket, 4, 2, [2, 7, 1, 4], LS408_SoundKey.ls408_space, LS408_SoundKey.ls408_four, LS408_SoundKey.ls408_thanks4),
        (Paintings.Dragon, 4, 2, [6, 1, 4, 3, 5], LS408_SoundKey.ls408_castle, LS408_SoundKey.ls408_five, LS408_SoundKey.ls408_thanks5),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MagicShow, StageBase>(Code);
        AddShow(scene.Share);
        foreach (var round in s_rounds)
            scene.Stage<LS408Stage>(stage =>
            {
                (stage.picture, stage.spellKey, stage.taskKey, stage.thanksKey) = (round.Picture, round.Spell, round.Task, round.Thanks);
                stage.useFirstGuide = round == s_rounds[0];
                stage.Puzzle(round.Picture, s_picture, Jigsaw.Cut(round.Picture.Size, round.Columns, round.Rows), round.Loose, s_pieces);
                stage.balloon = new Node("thought", stage.Node) { LocalPosition = new(s_bubble, 0) };
                stage.balloon.Picture(Things.ThoughtBubble(310, 230, -0.5f), Vector2.Zero, 340, order: 26);
                stage.balloon.Picture(round.Picture, Vector2.Zero, Paintings.Height * BubbleSize, order: 27);
            });
    }

    private static void AddShow(MagicShow show)
    {
        Backdrops.Stage.AddTo(show.Node);
        show.hero = show.Node.Figure(Guests.Get("rabbit"), s_hero, 1.2f, order: 1);
        show.hero.Wear(Pictures.Get("top hat"), 105);
        show.hero.Hold(Pictures.Get("magic wand"), 190);
        show.Node.AddTabletop(Color.Rgb(0x2FA59A), order: 10, TableTop, ShapePattern.Dots);
        show.Node.Picture(Things.Frame(Paintings.Width + 88, Paintings.Height + 88), s_picture, Paintings.Height + 88 + (2 * Things.ShadowMargin), order: 11);
        show.easel = show.Node.Picture(Paintings.Unicorn, s_picture, Paintings.Height, order: 12);
    }
}
