namespace Tovana.Modules.Common.Plavo.TracingAndWriting;

/// <summary>Several ways, of which one at a time can be traced. The finger goes on from one to the next without lifting.</summary>
public sealed class PlavoTraceInputContainer : Component
{
    public List<TraceInput> traceInputs = [];

    /// <summary>The way that is open now; null for none.</summary>
    public TraceInput? CurrentInput
    {
        get;
        set
        {
            if (field == value)
                return;
            var before = field;
            field = value;
            if (value is not null)
            {
                Open(value, true);
                if (before is not null)
                    value.TakeOver(before);
            }
            if (before.Alive())
                Open(before, false);
        }
    }

    protected override void OnCreate()
    {
        foreach (var input in traceInputs)
            Open(input, input == CurrentInput);
    }

    /// <summary>Only one handle is seen at a time.</summary>
    private static void Open(TraceInput input, bool isOpen) => input.Enabled = input.TracePainter.BrushObject.IsSwitchedOn = isOpen;
}
