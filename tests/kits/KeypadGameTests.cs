using R3;
using Tovana.Contents.Math.Fennik;
using Tovana.Modules.Common.Fennik;
using Tovana.Modules.Common.Fennik.Arithmetic;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Games of sums that are typed on a keypad.</summary>
public sealed class KeypadGameTests
{
    [Theory]
    [InlineData("3 3", 0, false, "0.3 1", "4 2", 0)]      // one more of the harder kind
    [InlineData("2 2 2", 0, false, "1 0.5 0", "1 2 3", 0)]
    [InlineData("5 1", 0, false, "0.4 1", "5 1", 0)]      // the last of a kind stays
    [InlineData("3 3", 1, false, "0.5 0.5", "3 3", 0)]    // both as hard
    [InlineData("4 2", 0, true, "1 1", "4 2", 1)]
    [InlineData("4 2", 1, true, "1 1", "3 3", 0)]         // won twice: back to the usual
    public void ALostGameChangesTheNextOne(string counts, int wins, bool isSuccess, string shares, string next, int nextWins)
    {
        var run = new KeptRun(Numbers(counts), wins).After(isSuccess, [.. shares.Split(' ').Select(static share => float.Parse(share, System.Globalization.CultureInfo.InvariantCulture))], next == "3 3" ? [3, 3] : [9, 9]);
        Assert.Equal((next, nextWins), (string.Join(' ', run.Counts), run.Wins));
        Assert.True(run.Fits(run.Counts));
        Assert.False(run.Fits([7, 7]));

        static int[] Numbers(string text) => [.. text.Split(' ').Select(int.Parse)];
    }

    /// <summary>All that is said of a sum, which is also all that is asked.</summary>
    public static TheoryData<FennikMathCommon, MathQuestion, string> Kinds => new()
    {
        { new FennikMathType1_1(), new(8, 5), "5 = 2 + ?, 8 + 2 = 10, 5, 8 + 5 = ?, 8 + 5 = 13" },
        { new FennikMathType1_2(), new(5, 8), "5 = 3 + ?, 8 + 2 = 10, 5, 5 + 8 = ?, 5 + 8 = 13" },
        { new FennikPlusMathType_22(), new(3, 4, 2), "3 + 4 = ?, 7 + 2 = ?, 3 + 4 + 2 = ?, 3 + 4 + 2 = 9" },
        { new FennikMinusMathType22(), new(9, 4, 2), "9 - 4 = ?, 5 - 2 = ?, 9 - 4 - 2 = ?, 9 - 4 - 2 = 3" },
        { new FennikMinusMathType23(), new(37, 14), "7 - 4 = ?, 3 - 1 = ?, 37 - 14 = ?, 37 - 14 = 23" },
        { new FennikMinusMathType11(), new(10, 7), "10 = 7 + ?, 7 - 7 = ?, 3 + 0 = ?, 10 - 7 = ?, 10 - 7 = 3" },
        { new FennikMinusMathType12(), new(20, 7), "20 = 10 + ?, 10 - 7 = ?, 10 + 3 = ?, 20 - 7 = ?, 20 - 7 = 13" },
        { new FennikMinusMathType12(), new(13, 5), "13 = 10 + ?, 10 - 5 = ?, 3 + 5 = ?, 13 - 5 = ?, 13 - 5 = 8" },
    };

    [Theory, MemberData(nameof(Kinds))]
    public void EachKindHasItsOwnWayToTheAnswer(FennikMathCommon kind, MathQuestion question, string sums) =>
        Assert.Equal(sums, string.Join(", ", kind.Lines(question)));

    [Fact]
    public void WhoeverHasLostMayTryAgainAndBothGamesAreRecorded()
    {
        using var run = LectureRun.Begin(new ZZ102Scene());
        var game = run.Game.Scenes.Find<FennikArithmeticStageController>()!;
        var robot = new Robot(run.Game, PlayStyle.Right);
        robot.PlayUntil(() => game is { IsSuccess: false, IsOpen: true });
        run.Game.Input.Tap(run.Game.Screen.MainCamera!.WorldToScreen(game.result.retryButton.Node.Position));
        run.Game.StepUntil(() => game.board.IsSwitchedOn, 20);
        Assert.True(game.board.IsSwitchedOn);
        // The robot stops after the second time: home comes at once, and nobody asks what is next.
        robot.PlayUntil(() => !game.Alive());
        Assert.Empty(run.Failures);
        var records = run.Host.Requests.Where(static request => request.Body.StartsWith('{')).Select(static request => Json.Read<ContentProgress>(request.Body)!).ToArray();
        Assert.Equal([(true, 2), (true, 2)], records.Select(static record => (record.isCompleted, record.stages!.Length)));
        Assert.InRange(records[0].duration, records[0].stages!.Sum(static stage => stage.duration), records[1].duration - 1);
    }

    /// <summary>The window may be closed at any time, also in a second game.</summary>
    [Fact]
    public void WhoeverHasSeenAResultHasFinished()
    {
        string? kept = null;
        using (var run = new LectureRun(new ZZ102Scene()))
        {
            run.Open();
            using var here = run.Game.Enter();
            var game = run.Game.Scenes.Find<FennikArithmeticStageController>()!;
            new Robot(run.Game, PlayStyle.Right).PlayUntil(() => game.IsSuccess is not null);
            // The next start sends it.
            run.Game.Notices.Quitting.Subscribe(_ => kept = run.Game.Files.ReadText("data/UnsentProgress.json"));
        }
        Assert.Contains("""isCompleted\":true""", kept);
    }

    [Fact]
    public void AQuizEndsAsSoonAsEnoughIsRight()
    {
        using var run = LectureRun.Begin(new ZZ105Scene());
        var game = run.Game.Scenes.Find<FennikArithmeticStageController>()!;
        var asked = 0;
        game.QuestionStarted += _ => asked++;
        new Robot(run.Game, PlayStyle.Right).PlayUntil(() => game.IsSuccess is not null);
        Assert.Equal((true, 1), (game.IsSuccess, asked));
        Assert.Empty(run.Failures);
    }

    /// <summary>A quiz of two sums: the first right answer wins it.</summary>
    private sealed class ZZ105Scene : ZZ102Scene
    {
        protected override (int Right, int Wrong) Ends => (1, 2);
    }

    /// <summary>Two sums, of which three should be right.</summary>
    private class ZZ102Scene : KeypadGameScene
    {
        protected virtual (int Right, int Wrong) Ends => (3, 0);

        protected override void Build()
        {
            var game = Begin(Color.White, Backdrops.Park).Share;
            var type = AddQuestions<FennikMathType1_1>(game);
            game.mathTypeStageCountPairs = [new(_ => type, 2, Staticfunction_Fennik.PlusMathType_1, Staticfunction_Fennik.ResultType.Type1, Staticfunction_Fennik.ResultType.Type1)];
            (game.correctCountForSuccess, game.wrongCountForFail) = Ends;
            AddIntro(game, Backdrops.Park, Cast.Bimo, default, default, "", "");
            AddWay(game, Things.Board(200, 900), Cast.Bimo, 0.4f, default, default, new(0, 300));
            AddResult(game, Backdrops.Park);
        }
    }
}
