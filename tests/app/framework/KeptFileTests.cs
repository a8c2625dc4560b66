using Tovana.Common.Utils;

namespace Tovana.App.Tests.Framework;

/// <summary>What lectures keep.</summary>
public sealed class KeptFileTests : GameTests
{
    [Fact]
    public void FilesStayInTheDataFolderAndSizesCanBeRead()
    {
        FileUtil.SaveFile("[1,2]", "MN401", "MN401", ".json", "1");
        Assert.Equal([1, 2], FileUtil.LoadJsonData<int[]>("MN401", "MN401.json", "1")!);
        Assert.Null(FileUtil.ReadAllText("MN401", "MN401.json", "2"));
        Assert.ThrowsAny<Exception>(static () => FileUtil.SaveFile("x", "../..", "outside", ".txt"));
        Assert.Equal(["512 B", "1.5 KB"], [FileUtil.ToHumanReadableFileSize(512, 0), FileUtil.ToHumanReadableFileSize(1536, 1)]);
    }

    /// <summary>Some lectures save at each step, and a disk takes its time.</summary>
    [Fact]
    public void OnlyWhatHasChangedIsWritten()
    {
        var before = new DateTime(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        var file = FileUtil.SaveFile("[1]", "MN401", "MN401.json", "");
        File.SetLastWriteTimeUtc(file, before);
        FileUtil.SaveFile("[1]", "MN401", "MN401.json", "");
        Assert.Equal(before, File.GetLastWriteTimeUtc(file));
        FileUtil.SaveFile("[2]", "MN401", "MN401.json", "");
        Assert.Equal("[2]", File.ReadAllText(file));
    }

    [Fact]
    public void AFolderIsCopiedAlsoIntoItselfAndReplacesNothing()
    {
        foreach (var file in new[] { "apple.wav", "notes.txt", "more/apple.MP3", "more/bell.wav" })
            Game.Files.Write($"sounds/{file}", file);
        FileUtil.CopyDirectory("sounds", "sounds/copy", recursive: true);
        Assert.Equal("more/bell.wav", Game.Files.ReadText("sounds/copy/more/bell.wav"));
        Assert.False(Game.Files.Exists("sounds/copy/copy/notes.txt"));
        Assert.ThrowsAny<IOException>(static () => FileUtil.CopyDirectory("sounds", "sounds/copy", recursive: false));
        Assert.ThrowsAny<IOException>(static () => FileUtil.CopyDirectory("nowhere", "new", recursive: true));
        Assert.False(Directory.Exists(Game.Files.PathOf("new")));

        var found = new Dictionary<string, string> { ["bell"] = "mine" };
        SoundUtils.CollectSoundFilePath(Game.Files.PathOf("sounds"), found);
        Assert.Equal(["apple", "bell"], found.Keys.Order());
        Assert.Equal(("mine", Game.Files.PathOf("sounds/apple.wav")), (found["bell"], found["apple"]));
    }
}
