using Tovana.Contents.Math.MM643.Scripts;

namespace Tovana.Contents.Math.MM643;

/// <summary>Vezez has a new scale, and his friends bring what they want to weigh: first grams, then kilograms.</summary>
public sealed class MM643Scene : Lecture
{
    private const float ScaleY = -190, HostX = -590;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFC98F));
        scene.Stage<MM643_Intro>(static stage =>
        {
            Backdrops.Room.AddTo(stage.Node);
            stage.characters = [.. new[] { Cast.Vezo, Cast.Bimo, Cast.Dozo, Cast.Vovev, Cast.Vezez }.Zip(Arrange.Row(5, 285), (friend, at) => Behind(stage, friend, at.X))];
            stage.Node.AddTabletop(Colors.Wood, order: 1);
            stage.scale = DigitalScale.Add(stage.Node, new(0, -300), Colors.Orange, order: 10);
        });
        scene.Stage<MM643_Stage>(static stage => Lay(stage, Backdrops.Room, Colors.Wood, Cast.Dozo, MM643_SoundKey.kr_mm643_ppi_02,
            [new("coin", 110, 5, MM643_SoundKey.kr_mm643_ppi_01_02, MM643_SoundKey.kr_mm643_po_08)]));
        scene.Stage<MM643_Stage>(static stage => Lay(stage, Backdrops.Orchard, Color.Rgb(0xB9824E), Cast.Bimo, MM643_SoundKey.kr_mm643_po_15,
            [new("lemon", 120, 100, MM643_SoundKey.kr_mm643_bi_01_02, MM643_SoundKey.kr_mm643_po_11), new("mango", 155, 300, MM643_SoundKey.BimoMango, MM643_SoundKey.kr_mm643_po_13)]));
        scene.Stage<MM643_Stage>(static stage =>
        {
            Lay(stage, Backdrops.Kitchen, Color.Rgb(0xD9B08C), Cast.Vezo, MM643_SoundKey.kr_mm643_po_23,
                [new("bread", 190, 800, MM643_SoundKey.kr_mm643_mini_02, MM643_SoundKey.kr_mm643_po_16), new("flour", 225, 1000, MM643_SoundKey.kr_mm643_mini_04, MM643_SoundKey.kr_mm643_po_18)]);
            stage.jewels[^1].kilograms = MM643_SoundKey.Kilogram;
            stage.sign = new("sign", stage.Node);
            stage.sign.SumOn(Things.Board(480, 110), "1000 g = 1 kg", new(0, -420), 66, order: 40);
        });
        scene.Stage<MM643_Stage>(static stage => Lay(stage, Backdrops.Garden.In(Season.Summer), Color.Rgb(0xA8744A), Cast.Vovev, MM643_SoundKey.kr_mm643_po_32,
            [new("melon", 170, 1000, MM643_SoundKey.kr_mm643_pk_05_01, MM643_SoundKey.kr_mm643_po_24), new("whole watermelon", 225, 2000, MM643_SoundKey.VovevLarge, MM643_SoundKey.kr_mm643_po_26)]));
    }

    private static void Lay(MM643_Stage stage, Backdrop place, Color table, SkeletonData friend, string closing, Find[] finds)
    {
        place.AddTo(stage.Node);
        stage.host = Behind(stage, Cast.Vezez, HostX);
        stage.other = Behind(stage, friend, -HostX);
        stage.Node.AddTabletop(table, order: 1);
        stage.scales = [.. Arrange.Row(finds.Length, 420).Select(at => DigitalScale.Add(stage.Node, new(at.X, ScaleY), Colors.Orange, order: 10))];
        stage.jewels = [.. finds.Select(find => stage.Node.Stand(Pictures.Get(find.Thing), find.Height, default, order: 20).Add<MM643_DragObject>(own =>
            (own.weight, own.question, own.answer) = (find.Weight, find.Question, find.Answer)))];
        foreach (var thing in stage.jewels)
            BrightEdge.Add(thing.Node);
        (stage.start, stage.closing) = (new(0, -505), closing);
        stage.correct = stage.Node.Effect(Particles.Clear, order: 60);
    }

    /// <summary>Small friends stand on something behind the table, so that one sees them all.</summary>
    private static SkeletonRenderer Behind(StageBase stage, SkeletonData friend, float x)
    {
        const float Size = 1.05f, HeadTop = 205;
        return stage.Node.Figure(friend, new(x, HeadTop - (Silhouette.Of(friend).Max(static point => point.Y) * Size)), Size);
    }

    /// <summary>What somebody wants to weigh, in grams, and what is said about it.</summary>
    private sealed record Find(string Thing, float Height, int Weight, string Question, string Answer);
}
