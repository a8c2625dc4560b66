namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>A part of a lecture that wants what all its stages share.</summary>
public interface INeedShareData
{
    void LinkShareData(ShareData shareData);
}
