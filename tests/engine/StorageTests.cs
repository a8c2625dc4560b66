using System.Text.Json.Serialization;

namespace Tovana.Engine.Tests;

public sealed class StorageTests : GameTests
{
    [Fact]
    public void AWriteThatBrokeOffLeavesTheOldFileWhole()
    {
        Game.Files.Write("kid/save.json", "old");
        File.WriteAllText(Game.Files.PathOf("kid/save.json.new"), "hal");
        Assert.Equal("old", Game.Files.ReadText("kid/save.json"));
        Assert.Equal(["save.json"], Game.Files.List("kid"));

        Directory.CreateDirectory(Game.Files.PathOf("taken"));
        Assert.ThrowsAny<Exception>(() => Game.Files.Write("taken", "new"));
    }

    [Theory]
    [InlineData("../outside"), InlineData("/etc/passwd"), InlineData("kid/../../outside")]
    public void PathsDoNotLeadOutOfTheFolder(string file) =>
        Assert.Throws<ArgumentException>(() => Game.Files.Write(file, "x"));

    [Fact]
    public void RecordsKeepTheirOrderTheirNamesAndTheirMarkedPrivateParts()
    {
        var text = Json.Write(new Record { kidId = 3, Name = "Ayşe", Level = DayOfWeek.Tuesday });
        Assert.Equal("""{"kidId":3,"Name":"Ayşe","Level":2,"Score":2.5,"Photo":"AQI=","Missing":null,"_isDone":true}""", text);

        var read = Json.Read<Record>("""{"Name":"B","unknown":[1]}""")!;
        Assert.Equal(("B", 2.5f), (read.Name, read.Score));
        Assert.Null(Json.Read<Record>(""));
    }

    [Fact]
    public void PreferencesComeBackInTheNextRun()
    {
        Game.Preferences.Set("volume", 0.1f);
        Game.Step();
        using var next = new Game(Game.Options);
        Assert.Equal(0.1f, next.Preferences.GetFloat("volume"));
    }

    private sealed class Record
    {
#pragma warning disable IDE1006 // The names are those of the stored files.
        public int kidId;
#pragma warning restore IDE1006
        public string Name { get; set; } = "";
        public DayOfWeek Level;
        public float Score { get; set; } = 2.5f;
        public byte[] Photo = [1, 2];
        public string? Missing { get; set; }
        [JsonInclude]
        private bool _isDone = true;

        public override string ToString() => $"{_isDone}";
    }
}
