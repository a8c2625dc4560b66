namespace Tovana.Contents.Logic.LS609;

/// <summary>Five pictures of things made of blocks. The child builds each of them on the table.</summary>
public sealed class LS609Scene : Lecture
{
    private const float TrayY = -405, SiteX = 130, SiteY = -225, Gap = 34;

    private static readonly Vector2 s_page = new(-465, 205);

    private static readonly (Backdrop Where, Color Table, SkeletonData Friend, LS609_Plan Plan, string Task, string Result)[] s_games =
    [
        (Backdrops.ToyRoom, Color.Rgb(0xF3C98B), Cast.Vovev, new(
            (BlockForm.Cube, Colors.Blue, 0, 0), (BlockForm.Cube, Colors.Yellow, 1, 0), (BlockForm.Roof, Colors.Red, 0, 1)),
            LS609_SoundKey.Kr_l_na_50, LS609_SoundKey.result_1),
        (Backdrops.Garden, Color.Rgb(0xD9B38C), Cast.Dozo, new(
            (BlockForm.Pillar, Colors.Green, 0, 0), (BlockForm.Pillar, Colors.Purple, 2, 0), (BlockForm.Beam, Colors.Orange, 0, 2), (BlockForm.Arch, Colors.Blue, 0.5f, 3)),
            LS609_SoundKey.task_2, LS609_SoundKey.result_2),
        (Backdrops.Castle, Color.Rgb(0xC9C4DC), Cast.Vezo, new(
            (BlockForm.Pillar, Colors.Blue, 0, 0), (BlockForm.Brick, Colors.Yellow, 1, 0), (BlockForm.Pillar, Colors.Pink, 3, 0),
            (BlockForm.Arch, Colors.Green, 1, 1), (BlockForm.Peak, Colors.Red, 0, 2), (BlockForm.Peak, Colors.Purple, 3, 2)),
            LS609_SoundKey.task_3, LS609_SoundKey.result_3),
        (Backdrops.RailwayStation, Color.Rgb(0xF0B27A), Cast.Rudov, new(
            (BlockForm.Wheel, Colors.Yellow, 0, 0), (BlockForm.Wheel, Colors.Green, 2, 0), (BlockForm.Beam, Colors.Red, 0, 1),
            (BlockForm.Pillar, Colors.Blue, 0, 2), (BlockForm.Cube, Colors.Orange, 2, 2)),
            LS609_SoundKey.task_4, LS609_SoundKey.result_4),
        (Backdrops.Classroom, Color.Rgb(0xBFD8A8), Cast.Bimo, new(
            (BlockForm.Cube, Colors.Blue, 0, 0), (BlockForm.Cube, Colors.Red, 2, 0), (BlockForm.Beam, Colors.Yellow, 0, 1),
            (BlockForm.Brick, Colors.Green, 0.5f, 2), (BlockForm.Cube, Colors.Orange, 1, 3), (BlockForm.Peak, Colors.Purple, 1, 4)),
            LS609_SoundKey.task_5, LS609_SoundKey.result_5),
    ];

    protected override void Build()
    {
        var scene = GameScene.Begin(Code, Color.Rgb(0xFFE3A8));
        foreach (var game in s_games)
            scene.Stage<LS609_Stage>(stage =>
            {
                game.Where.AddTo(stage.Node);
                stage.Node.AddTabletop(game.Table, order: 10);
                (stage.task, stage.result) = (game.Task, game.Result);
                stage.page = stage.Node.Picture(game.Plan.Page, s_page, order: 12).OnPosts().Node;
                stage.friend = stage.Node.Figure(game.Friend, new(560, -250), height: 520, order: 5);
                stage.places = [.. game.Plan.Blocks.Select(block => LS609_InputBlock.Add(stage.Node, block, game.Plan.Middle(block, new(SiteX, SiteY)), order: 15))];
                stage.blocks = [.. Tray(stage.Node, game.Plan.Blocks)];
                stage.clearEffect = stage.Node.Effect(Particles.Clear, at: new(SiteX, SiteY + 200), order: 90);
            });
    }

    /// <summary>The blocks lie side by side before the building, from the smallest kind on: not in the order in which they are needed.</summary>
    private static IEnumerable<LS609_Block> Tray(Node parent, IReadOnlyList<PlannedBlock> blocks)
    {
        var x = -(blocks.Sum(static block => block.Size.X + Gap) - Gap) / 2;
        foreach (var block in blocks.OrderBy(static block => block.Form).ThenByDescending(static block => block.Y))
        {
            yield return LS609_Block.Add(parent, block, new(x + (block.Size.X / 2), TrayY), order: 30);
            x += block.Size.X + Gap;
        }
    }
}
