/*
 * Checks that what the game stores survives broken writes, damaged files and restarts. The tests
 * spoil files by writing to them directly, past the class that keeps a record together with its
 * copy, and then read through that class again. Others compare the exact JSON text of a record, or
 * open a second game on the same options to see what the first one left on disk.
 */
using System.Text.Json.Serialization;
using R3;

namespace Tovana.Engine.Tests;

public sealed class StorageTests : GameTests
{
    [Fact]
    public void AWriteThatBrokeOffLeavesTheOldFileWhole()
    {
        Game.Files.Write("kid/save.json", "old");
        // Stands for a write that was interrupted: the text goes to a ".new" file first, so such a
        // leftover must be neither read nor listed.
        File.WriteAllText(Game.Files.PathOf("kid/save.json.new"), "hal");
        Assert.Equal("old", Game.Files.ReadText("kid/save.json"));
        Assert.Equal(["save.json"], Game.Files.List("kid"));

        // A folder in the place of the target makes the write fail at its last step, and the
        // ".new" file has to be cleared away.
        Directory.CreateDirectory(Game.Files.PathOf("taken"));
        Assert.ThrowsAny<Exception>(() => Game.Files.Write("taken", "new"));
        Assert.False(File.Exists(Game.Files.PathOf("taken.new")));
    }

    /// <summary>
    /// Besides broken text there is JSON that parses but puts null where the record does not allow
    /// it, even inside a list.
    /// </summary>
    [Theory]
    [InlineData(""), InlineData("{\"Name\":"), InlineData("null"), InlineData("\0\0\0\0"), InlineData("{\"Name\":null}"), InlineData("{\"Friends\":[null]}")]
    public void ADamagedRecordIsSetAsideAndItsCopyCounts(string damage)
    {
        var file = new KeptFile<Record>(Game, "kid/record.json");
        Assert.True(file.Write(new Record { Name = "A" }));
        // Written past the kept file, so its copy still holds "A".
        Game.Files.Write("kid/record.json", damage);
        Assert.Equal("A", file.Read().Name);
        Assert.Equal(damage, Game.Files.ReadText("kid/record.json.damaged"));
        // A second damaged file gets a name of its own, so the first stays available.
        Game.Files.Write("kid/record.json", "again");
        Assert.Equal("A", file.Read().Name);
        Assert.Equal(damage, Game.Files.ReadText("kid/record.json.damaged"));
        Assert.Equal("again", Game.Files.ReadText("kid/record.json.damaged2"));

        // Creating a folder fails where a file lies, so this also relies on Read having moved the
        // damaged one away. Write then reports the failure as false instead of throwing.
        Directory.CreateDirectory(Game.Files.PathOf("kid/record.json"));
        Assert.False(file.Write(new Record { Name = "B" }));
        Directory.Delete(Game.Files.PathOf("kid/record.json"));
        Assert.True(file.Write(new Record { Name = "C" }));
        // The copy has to go too, or Read would bring "C" back instead of an empty record.
        file.Delete();
        Assert.Equal("", file.Read().Name);
    }

    [Theory]
    [InlineData("{}"), InlineData("{\"SomethingElse\":1}")]
    public void WhatCanBeReadButTellsNothingDoesNotHideTheCopy(string text)
    {
        var (record, list) = (new KeptFile<Record>(Game, "kid/record.json"), new KeptFile<List<int>>(Game, "kid/list.json"));
        Assert.True(record.Write(new Record { Name = "A" }) && list.Write([1, 2]));
        // Valid JSON without any known member would give an empty record, so the copy wins. The
        // same goes for a bare "[]", unless Write itself stored the empty list and with it the
        // copy.
        Game.Files.Write("kid/record.json", text);
        Game.Files.Write("kid/list.json", "[]");
        Assert.Equal("A", record.Read().Name);
        Assert.Equal([1, 2], list.Read());
        // What is emptied on purpose stays empty.
        Assert.True(list.Write([]));
        Assert.Empty(list.Read());
    }

    [Fact]
    public void TheTextOfAnotherRecordDoesNotHideTheCopy()
    {
        var file = new KeptFile<Record>(Game, "kid/record.json");
        Assert.Null(file.Find());
        Assert.True(file.Write(new Record { Name = "A", Level = DayOfWeek.Monday }));
        // The unknown "Wheels" is missing from the copy, so this text counts as that of another
        // record.
        Game.Files.Write("kid/record.json", "{\"Name\":\"B\",\"Wheels\":4}");
        Assert.Equal(("A", true), (file.Read().Name, file.HasDamage));
        // What a newer version knows more than this one is no damage.
        Game.Files.Write("kid/record.json", "{\"Name\":\"C\",\"Wheels\":4}");
        // File and copy now agree on the unknown member, so it is accepted.
        Game.Files.Write("kid/record.json.copy", "{\"Name\":\"C\",\"Wheels\":4}");
        Assert.Equal("C", file.Read().Name);
    }

    /// <summary>
    /// One path climbs out at once, one is absolute, and one climbs out only after a folder inside.
    /// </summary>
    [Theory]
    [InlineData("../outside"), InlineData("/etc/passwd"), InlineData("kid/../../outside")]
    public void PathsDoNotLeadOutOfTheFolder(string file) =>
        Assert.Throws<ArgumentException>(() => Game.Files.Write(file, "x"));

    [Fact]
    public void OnlyTheOwnerCanReadWhatIsSaved()
    {
        Game.Files.Write("kid/save.json", "private");
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Game.Files.PathOf("kid/save.json")));
    }

    [Fact]
    public void RecordsKeepTheirOrderTheirNamesAndTheirMarkedPrivateParts()
    {
        // Fields and properties stand in the order of their declaration. The enum is a number, the
        // bytes 1 and 2 are Base64, and the null Missing is written while the null Friends is left
        // out.
        var text = Json.Write(new Record { kidId = 3, Name = "Ayşe", Level = DayOfWeek.Tuesday });
        Assert.Equal("""{"kidId":3,"Name":"Ayşe","Level":2,"Score":2.5,"Photo":"AQI=","Missing":null,"_isDone":true}""", text);

        // Unknown members are skipped, and a missing one keeps the value of its initializer, here
        // 2.5.
        var read = Json.Read<Record>("""{"Name":"B","unknown":[1]}""")!;
        Assert.Equal(("B", 2.5f), (read.Name, read.Score));
        Assert.Null(Json.Read<Record>(""));
    }

    [Fact]
    public void PreferencesComeBackInTheNextRun()
    {
        Game.Preferences.Set("volume", 0.1f);
        // A step is enough to store the change, since this game is still open when the next one
        // reads it.
        Game.Step();
        var next = new Game(Game.Options);
        Assert.Equal(0.1f, next.Preferences.GetFloat("volume"));

        // A service that fails while the game closes must not keep the preferences from being
        // stored. No step follows the change, so only Dispose can write the 0.2.
        next.Services.Set(Disposable.Create(static () => throw new InvalidOperationException("stuck")));
        next.Preferences.Set("volume", 0.2f);
        next.Dispose();
        using var last = new Game(Game.Options);
        Assert.Equal(0.2f, last.Preferences.GetFloat("volume"));
    }

    [Fact]
    public void PreferencesThatSomebodyTypedAreRead()
    {
        // An editor may add a byte order mark and spaces. A null counts as not set, so the
        // caller's default is returned.
        Game.Files.Write("preferences.json", "\uFEFF{ \"server\": \"https://school.test\", \"volume\": 0.5, \"name\": null }");
        using var next = new Game(Game.Options);
        Assert.Equal(("https://school.test", 0.5f, "none"), (next.Preferences.GetText("server"), next.Preferences.GetFloat("volume"), next.Preferences.GetText("name", "none")));
    }

    /// <summary>
    /// The order of the members is part of the expected JSON text, so moving or adding one changes
    /// that test.
    /// </summary>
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
        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
        public List<string>? Friends { get; set; }
        /// <summary>
        /// Without this attribute the serializer would pass over the private field.
        /// </summary>
        [JsonInclude]
        private bool _isDone = true;

        public override string ToString() => $"{_isDone}";
    }
}
