namespace Tovana.Contents.Logic.LS608;

/// <summary>Vezo goes to five places, and needs another hat at each.</summary>
public sealed class LS608Scene : Lecture
{
    private const float Apart = 250, DiscsAt = 200;

    private static readonly Vector2 s_bubble = new(-330, 285);

    /// <summary>How far all turn, which hat is the right one, and how each lies at first.</summary>
    private static readonly Round[] s_rounds =
    [
        new(Backdrops.ConstructionSite, Colors.Orange, 180, 1, [(LS608Hat.Helmet, 90), (LS608Hat.Helmet, 180), (LS608Hat.Helmet, 0)],
            LS608_SoundKey.hi1, LS608_SoundKey.look1, LS608_SoundKey.task1, "", LS608_SoundKey.smile1),
        new(Backdrops.Beach, Colors.Blue, 90, 2, [(LS608Hat.SunHat, 180), (LS608Hat.SunHat, 90), (LS608Hat.SunHat, 270)],
            LS608_SoundKey.hi2, LS608_SoundKey.look2, LS608_SoundKey.task2, "", LS608_SoundKey.smile2),
        new(Backdrops.Castle.In(Season.Autumn), Colors.Purple, 270, 0, [(LS608Hat.Crown, 90), (LS608Hat.Crown, 180), (LS608Hat.Crown, 0), (LS608Hat.Crown, 270)],
            LS608_SoundKey.hi3, LS608_SoundKey.look3, LS608_SoundKey.task3, "", LS608_SoundKey.smile3),
        new(Backdrops.AmusementPark.At(Daytime.Evening), Colors.Green, 180, 2, [(LS608Hat.WizardHat, 0), (LS608Hat.Helmet, 180), (LS608Hat.WizardHat, 180), (LS608Hat.WizardHat, 270)],
            LS608_SoundKey.hi4, LS608_SoundKey.look4, LS608_SoundKey.task4, LS608_SoundKey.fail4, LS608_SoundKey.smile4),
        new(Backdrops.Stage, Colors.Red, 90, 1, [(LS608Hat.TopHat, 90), (LS608Hat.TopHat, 270), (LS608Hat.TopHat, 0), (LS608Hat.Crown, 270)],
            LS608_SoundKey.hi5, LS608_SoundKey.look5, LS608_SoundKey.task5, LS608_SoundKey.fail5, LS608_SoundKey.smile5),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC9E8F5));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<LS608Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                var ground = round.Where.Where(Place.Ground).Bottom;
                stage.hero = stage.Node.Figure(Cast.Vezo, new(-560, ground - 30), 1.15f, order: 30);
                stage.hat = round.Wanted;
                // The last hat is still on.
                if (i > 0)
                    stage.hero.Wear(s_rounds[i - 1].Wanted.Picture, s_rounds[i - 1].Wanted.Width);
                var wish = stage.hat.Picture.InBubble(-0.8f);
                stage.bubble = stage.Node.Picture(wish, s_bubble, 300, order: 40).Node;
                stage.choices = [.. round.Hats.Zip(Arrange.Row(round.Hats.Length, Apart), (hat, place) =>
                    LS608Disc.Add(stage.Node, new(DiscsAt + place.X, ground - 10), round.Color, hat.Hat, hat.Angle).Node)];
                stage.answers = [stage.choices[round.Answer]];
                stage.useShuffle = true;
                stage.quizRotateAngle = round.Angle;
                stage.taskKey = round.Task;
                (stage.hi, stage.look, stage.otherHat, stage.smile) = (round.Hi, round.Look, round.Fail, round.Smile);
            });
    }

    private sealed record Round(
        Backdrop Where, Color Color, float Angle, int Answer, (LS608Hat Hat, float Angle)[] Hats, string Hi, string Look, string Task, string Fail, string Smile)
    {
        public LS608Hat Wanted => Hats[Answer].Hat;
    }
}
