/*
 * Plays a sum on the workbench as a row of steps: a Counting for each number, then one Typing for
 * the answer. Show builds the steps and starts Play without waiting for it, so the help button can
 * be pressed while a step runs. All steps draw on the stage's table and tell their progress
 * through its text.
 */
namespace Tovana.SchoolDebug.Kits;

/// <summary>A sum in steps: each of its numbers is counted in apples, and then the child types what comes out.</summary>
internal static class CountedSum
{
    private const float Size = 90, Left = -330;

    public static void Show(KitStage stage)
    {
        var problem = new ProblemData(new("+", 2, "from left to right"), [3, 4], 7);
        // Steps and hints share the table's token, which ties their waits to the table's lifetime.
        var token = stage.Table.Lifetime.Token;
        // Each number gets a row 135 below the last: 3 apples at y = 200, 4 at y = 65. A missing
        // number counts as 0, and its step ends without an apple.
        var steps = new PlavoCountSequenceArray([.. problem.LeftHandNumbers.Select((number, row) => new Counting(stage, number ?? 0, 200 - (row * 1.5f * Size))), new Typing(stage, problem)]);
        stage.Button("help", () => steps.PlayHint(token).Forget());
        Play().Forget();

        async Task Play()
        {
            // Goes on until no step is current, and only then is the whole sum written out.
            while (steps.Current is not null)
                await steps.MoveNextAsync(token);
            stage.Text = $"Right: {string.Join(" + ", problem.LeftHandNumbers)} = {problem.Answer}";
        }
    }

    private sealed class Counting(KitStage stage, int number, float y) : ICountSequence
    {
        private readonly List<Node> _apples = [];

        public async Task PlaySequence(CancellationToken token)
        {
            // The list is the counter too: its length gives the next apple's place, -330, then
            // -222, then -114, and the number told. At half a second for each, four apples take
            // two seconds.
            while (_apples.Count < number)
            {
                _apples.Add(stage.Table.Picture(Pictures.Get("red apple"), new(Left + (_apples.Count * 1.2f * Size), y), Size).Node);
                stage.Text = $"{_apples.Count}";
                await Wait.Seconds(0.5f, token);
            }
        }

        public Task PlayHint(CancellationToken token)
        {
            _apples.ForEach(static apple => apple.Pulse());
            return Task.CompletedTask;
        }
    }

    private sealed class Typing(KitStage stage, ProblemData problem) : ICountSequence
    {
        /// <summary>
        /// Set only once PlaySequence runs, so this step can give no hint before it has begun.
        /// </summary>
        private PlavoDigitInputController _input = null!;

        public async Task PlaySequence(CancellationToken token)
        {
            stage.Text = "How many are there altogether?";
            _input = stage.Table.Add<PlavoDigitInputController>(own =>
                (own.inputField, own.numberSelector) = (PlavoDigitInputField.Add(stage.Table, new(-200, -180)), PlavoNumberSelector.Add(stage.Table, new(420, 0))));
            _input.SetUp(problem.Answer);
            var isRight = false;
            // Each answer overwrites the last, so a wrong one leaves the step waiting and the
            // right one ends it.
            _input.Answered += result => isRight = result == EResult.Correct;
            await Wait.Until(() => isRight, token);
        }

        public Task PlayHint(CancellationToken token) => _input.PlayHint();
    }
}
