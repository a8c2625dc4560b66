/*
 * Plays lectures in one game and opens a second on the same folder to see what was saved. Start
 * makes a new data manager in the entered game and logs in child 1.
 */
namespace Tovana.App.Tests.Data;

/// <summary>What a child has done is never lost.</summary>
public sealed class PlayHistoryTests : IDisposable
{
    /// <summary>
    /// A random folder keeps each test apart from what others have saved.
    /// </summary>
    private readonly Game _game = new(new GameOptions { DataFolder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()) });

    public void Dispose()
    {
        // The game ends before its folder is deleted.
        _game.Dispose();
        if (Directory.Exists(_game.Files.DataFolder))
            Directory.Delete(_game.Files.DataFolder, recursive: true);
    }

    [Fact]
    public void EachChildIsRememberedAfterARestart()
    {
        using var here = _game.Enter();
        var data = Start();
        for (var i = 0; i < 35; i++)
            data.SetPlayedLecture($"MN{400 + i}");
        // Played again, MN420 moves to the front of the recent list, ahead of MN434.
        data.SetPlayedLecture("MN420");
        data.UpdateIntroSkipUser(1);
        using var next = new Game(_game.Options);
        using var there = next.Enter();
        data = Start();
        // A save before anything was asked for keeps what was there.
        data.UpdateCoachMarkSkipUser();
        data.GetLocalUsersDataInfo();
        // MN400 is no longer among the 30 recent ones, which reach back to MN405, but still counts
        // as played.
        Assert.True(data.IsPlayedLecture("MN400") && data.CanSkipIntro() && data.IsIntroSkipUserWithLocalData(1));
        var recent = data.GetRecentLecturePlayInfo("1")!.Select(static play => play.lectureCode).ToArray();
        Assert.Equal((30, "MN420", "MN434"), (recent.Length, recent[0], recent[1]));
        Assert.Equal(recent.Distinct(), recent);
        data.SetUserInfo(new UserDataInfo { id = 2 });
        Assert.False(data.IsPlayedLecture("MN400"));
    }

    private static GameDataManager Start()
    {
        GameDataManager.Initialize();
        GameDataManager.Instance.SetUserInfo(new UserDataInfo { id = 1 });
        return GameDataManager.Instance;
    }
}
