using Tovana.Stock;

namespace TovanaExamples.Dummy.API;

/// <summary>What a test or the robot wants the host's double to do, and what the double was told.</summary>
public sealed class HostScript
{
    private const long TotalSpace = 1048576000, FreeSpace = 524288000;

    /// <summary>Which lists of lectures it answers with, see <see cref="DummyNativeAPI.DummyType"/>.</summary>
    public string Mode { get; set; } = DummyNativeAPI.DevelopSchoolCourse;

    /// <summary>The lectures of the curriculum; the whole sample catalogue while there are none.</summary>
    public List<LectureDataInfo> Lectures { get; } = [];

    /// <summary>Who is logged in; a sample child while it is null.</summary>
    public UserDataInfo? Child { get; set; }

    public string NetworkType { get; set; } = Tovana.Common.Script.Manager.API.NetworkType.Wifi;
    public DiskSpace DiskSpace { get; set; } = new(TotalSpace, FreeSpace);

    /// <summary>Whether the app may use the microphone and the camera.</summary>
    public bool MayListen { get; set; } = true;

    public bool MaySee { get; set; } = true;

    /// <summary>Whether it may put photos into the family's album.</summary>
    public bool MaySave { get; set; } = true;

    /// <summary>Whether the microphone hears nothing at all.</summary>
    public bool IsMute { get; set; }

    /// <summary>What the child says next, of the phrases that may be said. Without it a recording ends by chance, with words that nobody knows.</summary>
    public Func<SpokenPhrases, string>? NextWords { get; set; }

    /// <summary>Whether the server refuses all that it is told. Its lists still come.</summary>
    public bool IsRefusing { get; set; }

    /// <summary>Whether the server never says that it has heard what it was told.</summary>
    public bool IsSilent { get; set; }

    /// <summary>How long it takes for an answer, in seconds.</summary>
    public float AnswerSeconds { get; set; } = DummyNativeAPI.AnswerSeconds;

    /// <summary>How long the server takes for a list of lectures; null for as long as everything takes.</summary>
    public float? ListSeconds { get; set; }

    /// <summary>By which key it knows this installation.</summary>
    public string InstallKey { get; set; } = "";

    /// <summary>Whether it was told that a new version was noticed.</summary>
    public bool HasHeardOfVersion { get; set; }

    /// <summary>What the server answers to questions whose paths begin like this; to null it says that it can't.</summary>
    public Dictionary<string, string?> Answers { get; } = [];

    /// <summary>What is read in the next picture: a JSON text. Without one, what is really written there.</summary>
    public Func<string?>? NextWriting { get; set; }

    /// <summary>What is seen in the next picture of a face or a body: a JSON text. Without one, what is really seen there.</summary>
    public Func<string?>? NextFace { get; set; }

    public Func<string?>? NextPose { get; set; }

    /// <summary>What the server was told.</summary>
    public List<(string Method, string Path, string Body)> Requests { get; } = [];

    /// <summary>What was reported to the logging service.</summary>
    public List<(string Level, string Code, string Message)> Lines { get; } = [];

    /// <summary>What was reported to the statistics.</summary>
    public List<(string Name, string Parameters)> Events { get; } = [];
}
