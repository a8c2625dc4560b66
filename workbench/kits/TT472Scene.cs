namespace Tovana.SchoolDebug.Kits;

public sealed class TT472Scene : KitScene
{
    private const float Across = 400, Above = 330, Ball = 70;

    public override string Title => "Numbers, gaps and sums in steps; friends and balls that come back";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("PlavoTextNumberInputField", ShowNumber),
        ("PlavoCountSequenceArray", CountedSum.Show),
        ("TrovikMathOperationAddStageB", ShowSteps),
        ("Ulvi_SSM_Highlight", ShowGap),
        ("ProgrammingPawnController", ShowWalks),
        ("DrissoJobTest_TargetRegister", ShowBalls),
    ];

    private static void ShowNumber(KitStage stage)
    {
        var field = stage.Table.Add<PlavoTextNumberInputField>(own => (own.textUI, own.limitDigit) = (stage.Table.Words("", new(-200, 0), 200, Colors.Ink), 4));
        PlavoNumberSelector.Add(stage.Table, new(350, 0)).Clicked += key => stage.Text = key switch
        {
            EButtonType.Confirm => $"You have typed {field.EnteredValue?.ToString() ?? "nothing"}.",
            EButtonType.Erase => field.TryRemoveLastValue() ? "" : "There is nothing to take back.",
            _ => field.TryAppendValue((int)key) ? "" : $"It has room for {field.limitDigit} digits.",
        };
        stage.Button("two digits", () => field.limitDigit = 2);
        stage.Button("any number", () => field.limitDigit = PlavoTextNumberInputField.UnlimitedDigit);
        stage.Button("empty it", field.ClearValue);
    }

    private static void ShowSteps(KitStage stage)
    {
        TrovikMathOperationAddStageB? sum = null;
        foreach (var i in Enumerable.Range(0, 3))
            stage.Button($"begin with step {i + 1}", () => Begin(i));
        Begin(0);

        void Begin(int step)
        {
            sum?.Node.DestroyNow();
            sum = new Node("sum", stage.Table).Add<TrovikMathOperationAddStageB>();
            foreach (var words in new[] { "3 + 4", "3 + 4 = ?", "3 + 4 = 7" })
                sum.Step<ShownStep>(static _ => { }).Node.Words(words, default, 160, Colors.Ink);
            sum.MoveToSub(step);
            stage.Text = "";
            stage.Play(sum).Forget();
        }
    }

    private static void ShowGap(KitStage stage)
    {
        stage.Table.Picture(Pictures.Get("green square"), default, 440);
        var gap = stage.Table.Picture(Picture.Draw("gap", 300, 300, static p => p.Fill(Shape.Box(new(-150, -150, 300, 300), 40), Color.White)), default, order: 1).Node.Add<Ulvi_SSM_Highlight>();
        foreach (var state in Enum.GetValues<E_SS_Highlight>())
            stage.Button($"{state}", () => gap.SetState(state));
        stage.Slide("seconds before it blinks", 0, 5, gap.restartInterval, seconds => gap.restartInterval = seconds);
        stage.Slide("seconds in each colour", 0, 3, gap.BlingInterval, seconds => gap.BlingInterval = seconds);
    }

    private static void ShowWalks(KitStage stage)
    {
        var figure = stage.Table.Figure(Cast.Bimo, new(0, -200), size: 0.9f);
        figure.Node.Area(new(200, 300), new(0, 150));
        var pawn = figure.Node.Add<ProgrammingPawnController>(own => own.figure = figure);
        stage.Text = "Who goes out at one edge comes in at the other.";
        foreach (var way in new[] { EDirection.Left, EDirection.Right, EDirection.Up, EDirection.Down, EDirection.RightUp })
            stage.Button($"{way}", () => pawn.Go(way, 700, 2));
        stage.Button("as at first", pawn.Reset);
    }

    private static void ShowBalls(KitStage stage)
    {
        var balls = new Node("balls", stage.Table);
        for (var i = 0; i < 12; i++)
        {
            var ball = stage.Table.Picture(Pictures.Get("soccer ball"), default, Ball).Node;
            ball.SetParent(balls);
            ball.Add<CircleCollider>(static area => area.Radius = Ball / 2);
            ball.Add<Body>(static body => body.IsFree = true);
            ball.IsSwitchedOn = false;
        }
        var box = stage.Table.Add<DrissoRigidbodyController>(static box => (box.minBoundaryPos, box.maxBoundaryPos) = (new(-Across, -Above), new(Across, Above)));
        var register = stage.Table.Add<DrissoJobTest_TargetRegister>(own =>
            (own.controller, own.targetsParent, own.minSpawnPos, own.maxSpawnPos, own.maxCount) = (box, balls, new(-Across, 0), new(Across, Above), 5));
        stage.Text = "Whichever falls out comes back somewhere else.";
        stage.Slide("at most", 0, 12, register.maxCount, count => register.maxCount = (int)count);
        stage.Slide("how strongly they fall", 100, 3000, box.gravityPower, power => box.gravityPower = power);
    }

    private sealed class ShownStep : TrovikSubStage
    {
        protected override Task Play() => Stage.Rest(1);
    }
}
