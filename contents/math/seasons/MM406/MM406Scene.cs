/*
 * Builds one theatre stage for each act, in the order of s_acts. Every stage hangs up all four
 * season cards, but only the card of its own act is the answer, to be dropped on the easel's
 * canvas. The season's play, the parade of friends, the confetti and the curtain are made here and
 * handed to MM406_Stage. The cards come in the order of s_acts, and both the answer and the
 * reasons rely on that.
 */
namespace Tovana.Contents.Math.MM406;

/// <summary>A theatre in which ants and a grasshopper play the year, from spring to winter.</summary>
public sealed class MM406Scene : Lecture
{
    private const float LineHeight = 366, CardsApart = 308, CardsLeftBy = 45, EaselAt = 150, BimoAt = -520;

    private static readonly (Season Season, string[] Story, string Question, string Show, string Wrong)[] s_acts =
    [
        (Season.Spring, [MM406_SoundKey.SpringSnow, MM406_SoundKey.SpringNests, MM406_SoundKey.SpringTulips], MM406_SoundKey.QuestionSpring, MM406_SoundKey.ShowSpring, MM406_SoundKey.WrongSpring),
        (Season.Summer, [MM406_SoundKey.SummerHot, MM406_SoundKey.SummerEvening, MM406_SoundKey.SummerIce], MM406_SoundKey.QuestionSummer, MM406_SoundKey.ShowSummer, MM406_SoundKey.WrongSummer),
        (Season.Autumn, [MM406_SoundKey.AutumnWind, MM406_SoundKey.AutumnSquirrels, MM406_SoundKey.AutumnLeaves], MM406_SoundKey.QuestionAutumn, MM406_SoundKey.ShowAutumn, MM406_SoundKey.WrongAutumn),
        (Season.Winter, [MM406_SoundKey.WinterCold, MM406_SoundKey.WinterTrees, MM406_SoundKey.WinterSnowman], MM406_SoundKey.QuestionWinter, MM406_SoundKey.ShowWinter, MM406_SoundKey.WrongWinter),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        // The lambda captures this act, so each stage keeps its own story, question and season.
        foreach (var act in s_acts)
            scene.Stage<MM406_Stage>(stage =>
            {
                Backdrops.Stage.AddTo(stage.Node);
                var floor = Backdrops.Stage.Where(Place.Ground).Bottom;
                (stage.story, stage.question, stage.show) = (act.Story, act.Question, act.Show);
                stage.bimo = stage.Node.Figure(Cast.Bimo, new(BimoAt, floor), order: 30);

                stage.Node.Picture(SeasonCards.Line, new(0, LineHeight), order: 5);
                stage.choices = [.. s_acts.Zip(Arrange.Row(s_acts.Length, CardsApart), (other, at) => Card(stage.Node, other.Season, at.X - CardsLeftBy))];
                // Needs choices to be filled already: it pairs card and act by position, so that a
                // card leads to the line of the season it shows, not of the season being played.
                stage.reasons = s_acts.Zip(stage.choices).ToDictionary(static other => other.Second, static other => other.First.Wrong);
                // The act's index is also its card's index; for summer that is choices[1].
                stage.answers = [stage.choices[Array.IndexOf(s_acts, act)]];
                stage.useShuffle = true;
                stage.easel = stage.Node.Picture(SeasonCards.Easel, new(EaselAt, floor + (SeasonCards.Easel.Size.Y / 2)), order: 6).Node;
                stage.places = [Canvas(stage.easel)];

                stage.seasonStage = MM406_SeasonStage.Add(stage.Node, act.Season);
                stage.friends = stage.Node.Add<MM406_Parade>(parade => parade.friends = [MM406_DragActor.Add<MM406_Mini>(stage.Node, Cast.Vezo), MM406_DragActor.Add<MM406_Zoder>(stage.Node, Cast.Zoder)]);
                stage.particle = stage.Node.Effect(Particles.Confetti, order: 70);
                // Order 100 lies above the others given here, the confetti's 70 included, so the
                // closed curtain covers the stage.
                stage.curtain = stage.Node.StageCurtain(order: 100);
            });
    }

    /// <summary>It hangs from the line by its pegs.</summary>
    private static Node Card(Node stage, Season season, float x)
    {
        // Half a card below the line, so the card's top edge meets it.
        var card = stage.Picture(SeasonCards.Of(season), new(x, LineHeight - (SeasonCards.Height / 2)), SeasonCards.Height, order: 10).Node;
        card.Name = $"{season}";
        return card;
    }

    private static DropPlace Canvas(Node easel)
    {
        var canvas = new Node("canvas", easel) { LocalPosition = new(SeasonCards.OnEasel, 0) };
        // Larger than a card by 45 at each side and 35 above and below, so a card needn't be
        // dropped exactly.
        canvas.Area(new(SeasonCards.Width + 90, SeasonCards.Height + 70));
        return canvas.Add<DropPlace>();
    }
}
