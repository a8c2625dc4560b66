using System.Collections;

namespace Tovana.Engine.Tests;

public sealed class RoutineTests : GameTests
{
    [Fact]
    public void TheFirstStepRunsInTheCallAndSleepEndsItForGood()
    {
        var worker = new Node("worker").Add<Worker>();
        worker.StartRoutine(worker.Count());
        Assert.Equal(1, worker.Steps);
        Run(0.25f);
        Assert.Equal(3, worker.Steps);

        worker.Node.IsSwitchedOn = false;
        worker.Node.IsSwitchedOn = true;
        Run(1);
        Assert.Equal(3, worker.Steps);

        worker.Node.IsSwitchedOn = false;
        Assert.Null(worker.StartRoutine(worker.Count()));
    }

    [Fact]
    public void StoppingByNameEndsEveryOneAlsoFromInside()
    {
        var worker = new Node("worker").Add<Worker>();
        worker.StartRoutine("Count");
        worker.StartRoutine("Count", 3);
        worker.StartRoutine(worker.Count());
        worker.StopRoutine("Count");
        worker.StartRoutine(worker.StopsItself());
        Run(1);
        Assert.Equal(5, worker.Steps);
        Assert.False(worker.WentOn);
    }

    [Fact]
    public void AFaultInAnAwaitedTaskIsLoggedOnceAndTheGameGoesOn()
    {
        var worker = new Node("worker").Add<Worker>();
        worker.StartRoutine(worker.AwaitsAFault());
        Run(0.2f);
        Assert.Single(Failures);
        Assert.Contains("burnt", Failures[0].Text, StringComparison.Ordinal);
        Assert.True(worker.HasTidiedUp);
    }

    [Fact]
    public void ErrorsThatNobodyAwaitsAreLoggedOnceEach()
    {
        static async Task Forgotten()
        {
            await Wait.NextFrame();
            throw new InvalidOperationException("forgotten");
        }
        static async void Unheld()
        {
            await Wait.NextFrame();
            throw new InvalidOperationException("unheld");
        }
        Forgotten().Forget();
        Unheld();
        Run(0.1f);
        Assert.Equal(2, Failures.Count);
    }

    [Fact]
    public async Task AWaitEndsWithItsOwnerAndEndsWhoeverAwaitsIt()
    {
        var owner = new Node("owner");
        var token = owner.Lifetime.Token;
        var (quiet, wait) = (Wait.Seconds(10, token).Quietly(), Wait.Seconds(10, token));
        owner.Destroy();
        Assert.False(quiet.IsCompleted);
        Game.Step();
        Assert.True(quiet.IsCompleted && await quiet);
        Assert.True(wait.IsCanceled);
        Assert.True(Wait.Seconds(10, owner.Lifetime.Token).IsCanceled);
    }

    private sealed class Worker : Component
    {
        public int Steps { get; private set; }
        public bool WentOn { get; private set; }
        public bool HasTidiedUp { get; private set; }

        public IEnumerator Count()
        {
            while (true)
            {
                Steps++;
                yield return Yield.Seconds(0.1f);
            }
        }

        public IEnumerator Count(int from)
        {
            Steps += from;
            yield return null;
            Steps += from;
        }

        public IEnumerator StopsItself()
        {
            yield return null;
            this.StopAllRoutines();
            yield return null;
            WentOn = true;
        }

        public IEnumerator AwaitsAFault()
        {
            try
            {
                yield return Fail();
            }
            finally
            {
                HasTidiedUp = true;
            }
        }

        private static async Task Fail()
        {
            await Wait.NextFrame();
            throw new InvalidOperationException("burnt");
        }
    }
}
