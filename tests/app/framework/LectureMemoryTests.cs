namespace Tovana.App.Tests.Framework;

/// <summary>What lectures leave in memory. Runs alone: memory is counted for the whole process.</summary>
[CollectionDefinition(nameof(LectureMemoryTests), DisableParallelization = true)]
[Collection(nameof(LectureMemoryTests))]
public sealed class LectureMemoryTests : PlayedLecture
{
    [Fact]
    public void AHundredLecturesLeaveMemoryFlat()
    {
        SampleLecture.AddTo(Game);
        Open();
        long before = 0;
        for (var played = 1; played <= 100; played++)
        {
            PlayToTheEnd();
            Choose(PopupClickButtonType.NextSceneSelection_Home);
            // What the host's double was told is the test's own memory.
            Host.Requests.Clear();
            Host.Events.Clear();
            if (played == 20)
                before = GC.GetTotalMemory(forceFullCollection: true);
            if (played < 100)
                OpenAgain();
        }
        var grown = GC.GetTotalMemory(forceFullCollection: true) - before;
        Assert.True(grown < 50_000, $"{grown / 1024} KB more after 80 lectures.");
    }
}
