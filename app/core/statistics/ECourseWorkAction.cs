namespace Tovana.Common.Script.Global.Hoxen;

/// <summary>What is done with a picture that a child has made.</summary>
public enum ECourseWorkAction
{
    View,
    Download,
    Delete,
}
