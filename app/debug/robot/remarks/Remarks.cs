namespace Tovana.SchoolDebug.Robot;

/// <summary>What a child would stumble over in a lecture, each thing once.</summary>
public sealed class Remarks
{
    private readonly List<string> _faults = [], _doubts = [];

    /// <summary>What is wrong without doubt: it fails the lecture's test.</summary>
    public IReadOnlyList<string> Faults => _faults;

    /// <summary>What may be meant so: somebody should look at it.</summary>
    public IReadOnlyList<string> Doubts => _doubts;

    internal void Add(string remark, bool isSure)
    {
        var list = isSure ? _faults : _doubts;
        if (!list.Contains(remark))
            list.Add(remark);
    }
}
