/*
 * Checks that what a child has played is kept in the data folder and read back by a later start.
 * Two tests go through PlayHistory directly, and the third through GameDataManager, with a second
 * Game made from the same options standing in for the next start. xUnit makes a new instance for
 * each test, so each gets its own randomly named folder, which Dispose removes once the game is
 * closed.
 */
namespace Tovana.App.Tests;

/// <summary>What a child has done is never lost.</summary>
public sealed class PlayHistoryTests : IDisposable
{
    private readonly Game _game = new(new GameOptions { DataFolder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()) });

    public void Dispose()
    {
        _game.Dispose();
        if (Directory.Exists(_game.Files.DataFolder))
            Directory.Delete(_game.Files.DataFolder, recursive: true);
    }

    [Fact]
    public void FinishedLecturesAreKnownAfterTheNextStartForEachChild()
    {
        History.Add(1, 401, """{"isCompleted":true,"duration":75}""");
        History.Add(1, 402, """{"isCompleted":false}""");
        History.Add(2, 408, """{"isCompleted":true}""");
        // Lecture 402 is stored with isCompleted false, so it is left out, and 408 belongs to
        // child 2.
        Assert.Equal([401], History.Finished(1));
        Assert.Equal([408], History.Finished(2));
    }

    [Fact]
    public void ADamagedFileIsSetAsideAndPlayGoesOn()
    {
        // The text breaks off in the middle of an entry, so it can't be read as JSON.
        _game.Files.Write("children/1/played.json", "[{\"lecture\":401,");
        Assert.Empty(History.Finished(1));
        History.Add(1, 402, """{"isCompleted":true}""");
        Assert.Equal([402], History.Finished(1));
        Assert.Equal("[{\"lecture\":401,", _game.Files.ReadText("children/1/played.json.damaged"));
    }

    [Fact]
    public void EachChildIsRememberedAfterARestart()
    {
        using var here = _game.Enter();
        var data = Start();
        // Lectures MN400 to MN434 are 35 different ones, more than the 30 that the recent list
        // gives back below.
        for (var i = 0; i < 35; i++)
            data.SetPlayedLecture($"MN{400 + i}");
        data.SetPlayedLecture("MN420");
        data.UpdateIntroSkipUser(1);
        using var next = new Game(_game.Options);
        using var there = next.Enter();
        data = Start();
        // A save before anything was asked for keeps what was there.
        data.UpdateCoachMarkSkipUser();
        data.GetLocalUsersDataInfo();
        Assert.True(data.IsPlayedLecture("MN400") && data.CanSkipIntro() && data.IsIntroSkipUserWithLocalData(1));
        var recent = data.GetRecentLecturePlayInfo("1")!.Select(static play => play.lectureCode).ToArray();
        // Playing MN420 again moves it ahead of MN434, the last one of the loop, without listing
        // it twice.
        Assert.Equal((30, "MN420", "MN434"), (recent.Length, recent[0], recent[1]));
        Assert.Equal(recent.Distinct(), recent);
        data.SetUserInfo(new UserDataInfo { id = 2 });
        Assert.False(data.IsPlayedLecture("MN400"));
    }

    /// <summary>
    /// Makes a new PlayHistory at each use, so nothing passes from one call to the next in a field
    /// of that object.
    /// </summary>
    private PlayHistory History => new(_game);

    private static GameDataManager Start()
    {
        GameDataManager.Initialize();
        GameDataManager.Instance.SetUserInfo(new UserDataInfo { id = 1 });
        return GameDataManager.Instance;
    }
}
