using Tovana.Common.Script.Manager;
using Tovana.Desktop.Host;

namespace Tovana.Desktop.Tests;

/// <summary>A family in a data folder of its own, and the school that answers for it.</summary>
public abstract class FamilyOnDisk : IDisposable
{
    protected const string Finished = """{"isCompleted":true,"stages":[{"step":1},{"step":2}]}""";

    private readonly GameOptions _options = new() { DataFolder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()) };
    private Game.Scope _here;

    protected FamilyOnDisk() => Start();

    protected Game Game { get; private set; } = null!;
    protected Family Family { get; private set; } = null!;
    private School School { get; set; } = null!;

    public void Dispose()
    {
        Close();
        Directory.Delete(_options.DataFolder, recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>Closes the app and starts it again.</summary>
    protected void Restart()
    {
        Close();
        Start();
    }

    protected string? Ask(string method, string path, string body = "") => School.Answer(SchoolRequest.Read(method, path, body));

    private void Start()
    {
        Game = new Game(_options);
        _here = Game.Enter();
        MainTexts.AddTo(Game);
        Family = new Family(Game);
        School = new School(Game, Family);
    }

    private void Close()
    {
        _here.Dispose();
        Game.Dispose();
    }
}
