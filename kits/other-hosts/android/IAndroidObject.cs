namespace Tovana.Common.Script.Manager.API.NativeAPI;

/// <summary>An object of the device, called by the names of its methods.</summary>
public interface IAndroidObject
{
    void Call(string method, params object?[] arguments);

    T Call<T>(string method, params object?[] arguments);
}
