namespace Tovana.Modules.Common.Holvan;

/// <summary>A figure that changes from one animation to the next at once.</summary>
public class SpineAnimPlayer : KrunetSpine
{
    protected override bool CutsIn => true;
}
